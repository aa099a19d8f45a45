/*
 * Builds one view for each known badge name and passes the clicked name to the callback that
 * InitData was given.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>All badges; a click chooses one and closes the popup.</summary>
public class SelectBadgePopup : UIPopupBase
{
    [Part] public BadgePrefab badgePattern = null!;

    [NotCopied] private readonly List<BadgePrefab> badges = [];
    [NotCopied] private Action<string>? confirmCallback;

    /// <param name="callback">Gets the chosen badge's name.</param>
    public void InitData(string selectedName, Action<string> callback)
    {
        confirmCallback = callback;
        // The view whose name equals the selected one is marked; a name that isn't in the list
        // marks none.
        badges.Fill(badgePattern, UnionBadges.Names, (badge, name) => badge.SetData(name, isSelected: name == selectedName, () => OnClick_Badge(name)));
    }

    public void OnClick_Badge(string badgeName)
    {
        confirmCallback?.Invoke(badgeName);
        OnClick_Close();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<SelectBadgePopup>();

    /// <summary>
    /// After this a click reports nothing, until InitData sets a new callback.
    /// </summary>
    protected override void ForgetCaller() => confirmCallback = null;
}
