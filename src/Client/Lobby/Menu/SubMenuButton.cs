/*
 * Describes one menu entry: its type, text, colour, player and callback. State is worked out anew
 * on each read, which lets an open menu follow changes. The subclasses add the data that
 * particular actions look for by type.
 */
namespace ZarnGame.Client;

/// <summary>An entry of the context menu, bound to the player it acts on.</summary>
public class SubMenuButton(SubMenuButtonType type, Action<SubMenuButton>? callBack = null)
{
    public SubMenuButtonType buttonType { get; } = type;

    public string text { get; set; } = Localizer.GetLocalization("UISubMenuButton", $"{type}", isShowErrorLog: true);

    /// <summary>
    /// Follows from the number of the type, so renumbering a type can change its colour: Battle (2)
    /// is green, Chat (101) blue and Block (201) red.
    /// </summary>
    public SubMenuButtonColor buttonColor => (int)buttonType switch
    {
        <= 100 => SubMenuButtonColor.green,
        <= 200 => SubMenuButtonColor.blue,
        _ => SubMenuButtonColor.red,
    };

    /// <summary>Only counts for a button without <see cref="checkButtonStateFuncion"/>.</summary>
    public bool IsInteractable { get; set; } = callBack is not null;

    public Action<SubMenuButton>? buttonCallBack { get; set; } = callBack;

    public SmallPlayerData? smallPlayerData { get; set; }

    public SubPanelManager.ReturnButtonState? checkButtonStateFuncion { get; set; }

    /// <summary>
    /// The check wins whenever there is one, whatever IsInteractable says. Without it, an entry
    /// created with no callback is NotInteractable until that property is set.
    /// </summary>
    public ShowButtonEnum State =>
        checkButtonStateFuncion?.Invoke(smallPlayerData) ?? (IsInteractable ? ShowButtonEnum.Interatable : ShowButtonEnum.NotInteractable);

    /// <summary>
    /// A shallow copy that keeps the subclass. Setting a property on the copy leaves this entry
    /// alone, but both share the same player record and, for a deck button, the same card list.
    /// </summary>
    public SubMenuButton Clone() => (SubMenuButton)MemberwiseClone();
}

public class SubMenuDeckButton(SubMenuButtonType type, Action<SubMenuButton>? callBack = null) : SubMenuButton(type, callBack)
{
    /// <summary>The hero first.</summary>
    public List<DeckCard> deckCards { get; set; } = [];
}

public class SubMenuReplayButton(SubMenuButtonType type, Action<SubMenuButton>? callBack = null) : SubMenuButton(type, callBack)
{
    public SimpleBattleReplay? replay { get; set; }
}

public class SubMenuInviteUnionButton(SubMenuButtonType type, Action<SubMenuButton>? callBack = null) : SubMenuButton(type, callBack)
{
    public UnionDBEntity? union { get; set; }
}

public enum SubMenuButtonColor
{
    red = 0,
    blue = 1,
    green = 2,
}

public enum ShowButtonEnum
{
    Interatable = 1,
    NotInteractable = 2,
    NotShow = 3,

    /// <summary>Looks disabled, but a click still runs the action, which says why.</summary>
    GrayButInteractable = 4,
}
