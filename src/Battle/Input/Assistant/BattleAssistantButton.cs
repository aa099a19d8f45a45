using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// Helps new players: a light bulb that lights up when nothing happens for a while. A touch tells what a computer player
/// would do in their place, and shakes the card that is meant.
/// </summary>
[NeedsRect]
public partial class BattleAssistantButton : Component
{
    [Part] public SceneObject container = null!;
    [Part] public View bulbUIView = null!;
    [Part] public View textUiView = null!;
    [Part] public Text tipText = null!;
    [NotCopied] private readonly UIEscKey escape = new();
    [NotCopied] private bool isTipsReady;
    [NotCopied] private bool isPlayerAskingTips;
    [NotCopied] private bool isTipsShown;

    /// <summary>Seconds since the player did anything.</summary>
    [NotCopied] private float idleTime;

    private static ClientBattleControllerBase? Battle => ClientBattleControllerBase.Instance;

    /// <summary>The assistant is shown to beginners and in battles with nothing at stake. Lessons suggest moves themselves.</summary>
    public void CheckShowAssistant()
    {
        var setting = Battle?.battleSetting;
        container.Active = setting is not null && setting.gameMode is not EGameMode.FirstTutorial
            && !Battle!.IsLesson
            && (setting.gameMode is EGameMode.Local || Battle!.dataModel.arenaData?.arenaLv <= GameDefinitions.Instance.SHOW_ASSISTANT_TIPS_ARENA_LEVEL);
        Forget();
        MarkFirstSight();
    }

    /// <summary>The player may act: what would be good?</summary>
    public void GenerateTips()
    {
        if (!container.ActiveInHierarchy || Battle is not { } battle) return;
        Forget();
        Think(battle).Forget();
    }

    /// <summary>The player has decided.</summary>
    public void StopAssist()
    {
        if (container.Active) Forget();
    }

    public void OnClick_Assist()
    {
        if (Battle is not { } battle || battle.runtimeModel.currentPlayerIndex != DisplayerHandler.Instance.thisClientIndex) return;
        idleTime = 0;
        isPlayerAskingTips = !isTipsShown;
        if (!isPlayerAskingTips) CloseTip();
    }

    public void CloseTip()
    {
        isPlayerAskingTips = false;
        idleTime = 0;
        ShowMessage(false);
        ShowBulb(false);
    }

    protected override void OnFrame()
    {
        if (isTipsShown && escape.IsSelected) CloseTip();
        if (!isTipsReady || isTipsShown) return;
        idleTime += Clock.FrameTime;
        if (isPlayerAskingTips)
        {
            ShowMessage(true);
            ShowBulb(false);
        }
        else if (idleTime > GameDefinitions.Instance.TIPS_SHOWN_AFTER_PLAYER_IDLE_TIME) ShowBulb(true);
    }

    /// <summary>For the tutorial's tip on the first sight of the bulb; the account's flag says that it was given.</summary>
    private void MarkFirstSight()
    {
        var (flag, client) = (GameDefinitions.Instance.CONSULT_FIRST_SEEN_TUTORIAL_FLAG_ID, ClientDataController.Instance);
        if (container.Active && !client.fromServerData.playerData.HasFlag(flag)) client.clientLocalData.tempFlagTable[flag] = "1";
        else client.clientLocalData.tempFlagTable.Remove(flag);
    }

    private static void Show(View view, bool isShown)
    {
        if (view.IsVisible == isShown) return;
        if (isShown) view.Show();
        else view.Hide();
    }

    private void ShowBulb(bool isShown) => Show(bulbUIView, isShown);

    private void ShowMessage(bool isShown)
    {
        isTipsShown = isShown;
        Show(textUiView, isShown);
        if (isShown) ShakeCards();
    }

    private void Forget()
    {
        thoughts++;
        advisedCard = null;
        isTipsReady = isPlayerAskingTips = false;
        idleTime = 0;
        ShowMessage(false);
        ShowBulb(false);
    }
}
