using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The lobby's battle button, which also says where it leads.</summary>
public class StartMatchButtonPanel : ButtonAnimationComponent
{
    private const string Category = "UIMainPanel";

    [Part] public Text buttonText = null!;
    [Part] public Text arenaName = null!;
    [Part] public SceneObject clickHand = null!;
    [Part] public SceneObject fairFightTag = null!;
    [NotCopied] public Action? Onclick_Function;
    [NotCopied] private Routine? co_showhand;

    /// <summary>The arena's name. A story battle that is due replaces it, and so does a warning while a victory would bring no chest.</summary>
    [field: NotCopied]
    public string Destination { get; set; } = "";

    /// <summary>While the fair fight is open the button leads there, and says so in place of the arena's name.</summary>
    public void SetIsFairFightTime(bool nowIsFairFightTime)
    {
        HideHand();
        buttonText.Content = Localizer.GetLocalization(Category, "Battle");
        ShowDestination(nowIsFairFightTime);
    }

    public void CheckAndSetFourCardMatchBtn()
    {
        var player = Player;
        if (!player.TryGetCurrentFourCardFreeBattleCustomFightID(out _)) return;
        buttonText.Content = Localizer.GetLocalization(Category, "Battle_FourCard");
        HideHand();
        if (player.playerDBEntity!.WinCount < GameDefinitions.Instance.CLOSE_MAIN_BUTTON_FINGER_WIN_COUNT) co_showhand = StartRoutine(ShowHand());
    }

    public override void PointerUpCallBack()
    {
        if (shouldCallBack) Onclick_Function?.Invoke();
    }

    /// <summary>The opening hours can begin or end while the lobby is shown.</summary>
    protected override void OnFixedStep() => ShowDestination(StartPvPFairBattleGOP.IsOpenTo(Player));

    private void ShowDestination(bool isFairFight)
    {
        fairFightTag.Active = isFairFight;
        arenaName.Object.Active = !isFairFight;
        arenaName.Content = !ChestRewardFunction.CanGetNewChest_FromCycle(Player) ? Localizer.GetLocalization(Category, "ChestsFull")
            : Player.TryGetMainStoryBattle(out var story) ? CampaignExcelManager.Instance.GetDataByID(story)!.name
            : Destination;
    }

    private IEnumerator ShowHand()
    {
        yield return Wait.Seconds(GameDefinitions.Instance.SHOW_HAND_TO_INPUTFIELD_WAIT_TIME);
        clickHand.Active = true;
    }

    private void HideHand()
    {
        co_showhand?.Stop();
        clickHand.Active = false;
    }
}
