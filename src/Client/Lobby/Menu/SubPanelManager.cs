/*
 * Builds context menu entries and handles their clicks. GetButtonStruct picks the button class for
 * a type, then attaches the player, a visibility check and a click action. The overloads add a
 * replay or a deck to the entry that it returns. Clicks without an override arrive in Run, which
 * asks StateOf again and then passes the button to the SubMenuAction registered for its type.
 */
using Engine;
using static ZarnGame.Client.SubMenuButtonType;

namespace ZarnGame.Client;

/// <summary>Makes the standard entries of the context menu, each with its show check and its action.</summary>
public sealed partial class SubPanelManager
{
    private static readonly WorldLocal<SubPanelManager?> OfWorld = new();

    /// <summary>
    /// Each type may have just one action: ToDictionary throws on a second one with the same Type,
    /// so a duplicate already fails when the manager is constructed.
    /// </summary>
    private readonly Dictionary<SubMenuButtonType, SubMenuAction> actions =
        typeof(SubMenuAction).Assembly.Instances<SubMenuAction>().ToDictionary(static action => action.Type);

    public delegate ShowButtonEnum ReturnButtonState(SmallPlayerData? player);

    public static SubPanelManager Instance => OfWorld.Value ??= new();

    private static PlayerData Own => Player;

    /// <returns><c>null</c> for the types that their screens build themselves.</returns>
    public SubMenuButton? GetButtonStruct(
        SubMenuButtonType buttonType, SmallPlayerData? smallPlayerData,
        ReturnButtonState? functionToCheckInteractable = null, Action<SubMenuButton>? overrideCallBack = null)
    {
        if (buttonType is RequestCard or SubMenuButtonType.CardInfo or Knockout_PlayerInfo or Knockout_FightInfo) return null;
        // An override wins over Run. A type with neither an override nor a registered action ends
        // up with null, which the check below turns into a hidden entry.
        var run = overrideCallBack ?? (actions.ContainsKey(buttonType) ? Run : null);
        var button = buttonType switch
        {
            ShareReplayToGuild or ShareReplayToFriend or ShareReplayToLink => new SubMenuReplayButton(buttonType, run),
            ShareDeckToGuild or ShareDeckToFriend or ShareDeckToLink => new SubMenuDeckButton(buttonType, run),
            InviteUnionByNativeShare or InviteUnionByChat => new SubMenuInviteUnionButton(buttonType, run),
            _ => new SubMenuButton(buttonType, run),
        };
        button.smallPlayerData = smallPlayerData;
        // Without an action the entry stays hidden, even if the caller passed its own check.
        button.checkButtonStateFuncion = run is null
            ? static _ => ShowButtonEnum.NotShow
            : functionToCheckInteractable ?? (player => StateOf(buttonType, player));
        return button;
    }

    public SubMenuButton GetButtonStruct(
        SubMenuButtonType buttonType, SmallPlayerData? smallPlayerData, SimpleBattleReplay replay,
        ReturnButtonState? functionToCheckInteractable = null, Action<SubMenuButton>? overrideCallBack = null)
    {
        // The cast holds for the three replay types only. Another button class throws here, and a
        // type that yields null throws at the assignment below.
        var button = (SubMenuReplayButton)GetButtonStruct(buttonType, smallPlayerData, functionToCheckInteractable, overrideCallBack)!;
        button.replay = replay;
        return button;
    }

    public SubMenuButton GetButtonStruct(
        SubMenuButtonType buttonType, SmallPlayerData? smallPlayerData, List<DeckCard> deckCards,
        ReturnButtonState? functionToCheckInteractable = null, Action<SubMenuButton>? overrideCallBack = null)
    {
        // As with replays, only the three deck types fit.
        var button = (SubMenuDeckButton)GetButtonStruct(buttonType, smallPlayerData, functionToCheckInteractable, overrideCallBack)!;
        button.deckCards = deckCards;
        return button;
    }

    /// <summary>The standard entries of these types for one player.</summary>
    public List<SubMenuButton> GetButtons(SmallPlayerData? player, params IEnumerable<SubMenuButtonType> types) =>
        [.. types.Select(type => GetButtonStruct(type, player)).OfType<SubMenuButton>()];

    /// <summary>The three ways to share a deck.</summary>
    public List<SubMenuButton> GetShareDeckButtons(List<DeckCard> deckCards) =>
        [.. new[] { ShareDeckToGuild, ShareDeckToFriend, ShareDeckToLink }.Select(type => GetButtonStruct(type, Own.GetSmallData(), deckCards))];

    private void Run(SubMenuButton button)
    {
        var (type, player) = (button.buttonType, button.smallPlayerData);
        // Plain entries need a player, while the replay, deck and invitation classes go on without
        // one. The exact type comparison matters, because "is" would match those subclasses too.
        if (player is null && button.GetType() == typeof(SubMenuButton)) return;
        // A grey entry still takes clicks, but only to tell the player why it is refused.
        if (StateOf(type, player) == ShowButtonEnum.GrayButInteractable)
        {
            Screens.ShowErrorMessage(type == InviteUnionByNativeShare ? GameOPResultCode.NoAuthorityError : GameOPResultCode.NotInUnionError);
            return;
        }
        if (type is SubMenuButtonType.Battle or FairBattle) ClientDataController.Instance.clientLocalData.lastInviteTime = TimeControl.GetNowTime();

        var name = Text.Escape(player?.tinyData?.playerName ?? "");
        // Run is only attached to types found in actions, so the lookup succeeds. Unfriending
        // waits for the player's confirmation.
        if (type != Unfriend) actions[type].Run(button);
        else Screens.Ask(string.Format(Localizer.GetLocalization("UIFriendPanel", "ComfirmDeleteFriendMessage"), name), () => actions[type].Run(button));
    }
}
