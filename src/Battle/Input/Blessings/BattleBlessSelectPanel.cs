/*
 * Offers one player the blessings of a start rule and reports the confirmed one through a
 * callback. SetData has to come first: it stores rule, player key and callback, then builds the
 * items and sets the timer. A click on an item makes BlessItems copy it into CurrentSelectedBless,
 * which therefore holds the current choice, and calls RefreshButton. The keys of those who have
 * chosen gather in alreadyReciveDAList, which decides whether the sign for waiting is shown.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Before the first turn everybody chooses a blessing. The battle closes this when all have.</summary>
public class BattleBlessSelectPanel : UIPopupBase
{
    [Part] public Text txtTitle = null!;
    [Part] public Text txtConfirm = null!;
    [Part] public ButtonAnimationComponent btnConfirm = null!;

    /// <summary>The pattern of what is offered, and its place.</summary>
    [Part] public SceneObject singleObjectPrefab = null!;
    [Part] public Transform grid = null!;

    /// <summary>Says more about the one that was touched last.</summary>
    [Part] public BattleBlessSingleObject CurrentSelectedBless = null!;
    [Part] public TurnTimerObject turnTimeObject = null!;

    /// <summary>Others are still choosing.</summary>
    public SceneObject? objOtherPlayer;
    [NotCopied] private readonly HashSet<int> alreadyReciveDAList = [];
    [NotCopied] private Action<string>? callBack;
    [NotCopied] private BattleSetting_StartRule? startRule;
    [NotCopied] private int playerKey = -1;
    [NotCopied] private bool isSelected;

    public override bool isImportantDurringBattle => true;

    public override bool AutoHideByBlackBackground => false;

    /// <param name="seconds">Until the battle chooses by itself; 0 if it waits for ever.</param>
    public void SetData(int playerKey, BattleSetting_StartRule? startRule, float seconds, Action<string> callBack)
    {
        // These fields are set before BuildItems and RefreshOthers, which read them.
        this.playerKey = playerKey;
        this.startRule = startRule;
        this.callBack = callBack;
        isSelected = false;
        // Because this empties the list, InitOtherPlayerStatus has to be called after SetData, or
        // its players would count as still choosing.
        alreadyReciveDAList.Clear();
        txtTitle.Content = BlessWords.Of($"BattleTitle_{startRule?.startRuleType ?? EBattleStartRuleType.BlessSelection}");
        BuildItems();
        turnTimeObject.Show(seconds);
        RefreshOthers();
    }

    /// <param name="selections">What players have chosen already.</param>
    public void InitOtherPlayerStatus(IReadOnlyDictionary<int, string> selections)
    {
        alreadyReciveDAList.Clear();
        alreadyReciveDAList.UnionWith(selections.Keys);
        RefreshOthers();
    }

    public void NotifyOtherPlayerStatus(StartGame_BlessSelectByPlayer_DA chosen)
    {
        // The list is a set, so hearing of the same player twice changes nothing.
        alreadyReciveDAList.Add(chosen.playerKey);
        RefreshOthers();
    }

    /// <summary>
    /// A locked blessing only brings an error message, and the player can pick another. Otherwise
    /// the callback gets the blessing's id, or EMPTY_BLESS_NAME if none is selected. The popup
    /// stays open.
    /// </summary>
    public void OnClick_Confirm()
    {
        if (CurrentSelectedBless.blessExcel is { } row && CurrentSelectedBless.isLock)
        {
            OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.Battle_BlessIsLock, 1.5f);
            return;
        }
        // Must be set before RefreshButton, which then turns the button off. Touching another item
        // doesn't take it back; only SetData does.
        isSelected = true;
        callBack?.Invoke(CurrentSelectedBless.blessExcel?.blessId ?? GameDefinitions.Instance.EMPTY_BLESS_NAME);
        RefreshButton();
    }

    /// <summary>The back key can't refuse the choice.</summary>
    public override void OnPress_SmartphonePrev() { }

    private void BuildItems()
    {
        var offered = startRule?.byPlayersParams.GetValueOrDefault(playerKey) ?? [];
        // Counts from the start of the offer: with 3 blessings and a count of 2, the third is
        // locked. A player without a count has nothing locked.
        var allowed = startRule?.byPlayerAllowCount.TryGetValue(playerKey, out var count) is true ? count : int.MaxValue;
        BlessItems.Show(offered, allowed, singleObjectPrefab, grid, CurrentSelectedBless, RefreshButton);
        // Show calls RefreshButton only when it selects something, so with an empty offer this
        // call is the one that sets the button.
        RefreshButton();
    }

    private void RefreshButton()
    {
        // The first match wins, so a locked blessing is told apart before isSelected is looked at.
        // Its button stays usable but without colour, so that a click can bring the error message.
        var (words, isUsable, isColorful) = CurrentSelectedBless switch
        {
            { blessExcel: null } => ("btnError", false, false),
            { isLock: true } => ("btnNeedUnlock", true, false),
            _ when isSelected => ("btnAlreadySelect", false, false),
            _ => ("btnSelectConfirm", true, true),
        };
        txtConfirm.Content = BlessWords.Of(words);
        btnConfirm.SetInteractable(isUsable, isColorful);
    }

    /// <summary>
    /// Everyone with a key in the rule counts, even if their offer is empty, except this player.
    /// </summary>
    private void RefreshOthers() => CardLooks.Show(
        objOtherPlayer, startRule?.byPlayersParams.Keys.Any(player => player != playerKey && !alreadyReciveDAList.Contains(player)) ?? false);
}
