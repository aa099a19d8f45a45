using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>The turn, a reminder when few are left, and the mana that the next turn brings.</summary>
public class BattleInfoRoot_TurnInfo : Component
{
    private const string SameRound = "#10FFFD";
    private const string NewRound = "#98999B";

    [Part] public LocalizationWithParam turnText = null!;
    [Part] public LocalizationWithParam reminderText = null!;
    public CurveTextVer2? curveTextForLastTurns;
    public SceneObject? notLastTurnsCountDownObject;
    public SceneObject? lastTurnsCountDownObject;
    public TutorialCampaignNameManager? tutorialCampaignNameManager;
    public Text? gainManaText;

    /// <summary>The gain tells by its colour whether a new round begins.</summary>
    public bool shouldChangeColor = true;

    /// <summary>What the plate covers at most, from the middle of the screen with y upwards.</summary>
    public static SKRect AreaOn(RectTransform screen) => SKRect.Create(-150, (screen.Height / 2) - 66, 300, 66);

    public void Init()
    {
        ShowReminder(false);
        ShowTurn(0);
        CheckToSetTutorialName();
    }

    /// <summary>Names the lesson or the special kind of battle, if it is one.</summary>
    public void CheckToSetTutorialName()
    {
        if (tutorialCampaignNameManager == null || ClientBattleControllerBase.Instance is not { } battle) return;
        if (CampaignExcelManager.Instance.GetDataByID(battle.campaignController.campaignID) is { IsTutorial: true } lesson)
            tutorialCampaignNameManager.SetText(lesson);
        else tutorialCampaignNameManager.SetText(battle.battleSetting.gameMode);
    }

    public void RefreshTurn(int turn)
    {
        if (ClientBattleControllerBase.Instance is { } battle) ShowGain(battle);
        ShowTurn(turn);
        var left = GameDefinitions.Instance.GAME_MAX_ROUND - turn + 1;
        var isLate = left <= GameDefinitions.Instance.SHOW_TURN_REMINDER_FOR_LAST_N_TURNS;
        ShowReminder(isLate);
        if (!isLate) return;
        reminderText.Init($"{left}");
        if (curveTextForLastTurns != null) curveTextForLastTurns.FillTheCircle();
    }

    private void ShowGain(ClientBattleControllerBase battle)
    {
        if (gainManaText == null) return;
        gainManaText.Content = battle.GetNextTurnStartGainMana(out var isNewRound).ToString("+#;-#;0");
        if (shouldChangeColor) gainManaText.Color = BattleDisplayUtilities.GetHtmlColor(isNewRound ? NewRound : SameRound);
    }

    /// <summary>What comes before the first round, such as choosing a blessing, belongs to it.</summary>
    private void ShowTurn(int turn) => turnText.Init($"{Math.Max(1, turn)}", $"{GameDefinitions.Instance.GAME_MAX_ROUND}");

    private void ShowReminder(bool isLate)
    {
        if (lastTurnsCountDownObject != null) lastTurnsCountDownObject.Active = isLate;
        if (notLastTurnsCountDownObject != null) notLastTurnsCountDownObject.Active = !isLate;
    }
}
