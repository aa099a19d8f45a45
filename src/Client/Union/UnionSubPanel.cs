using Engine;

namespace ZarnGame.Client;

/// <summary>A tab of the <see cref="UnionPanel"/>.</summary>
[NeedsRect]
public class UnionSubPanel : Component
{
    public EUnionSubType unionSubType = EUnionSubType.Chat;

    [NotCopied] public bool isInit;

    /// <summary>Whether this is the current tab. It stays so while the panel is hidden.</summary>
    [NotCopied] public bool isShow;

    /// <returns>True for the first call.</returns>
    public virtual bool Init()
    {
        var isFirst = !isInit;
        isInit = true;
        return isFirst;
    }

    public virtual void Show() => Object.Active = isShow = true;

    public virtual void Hide() => Object.Active = isShow = false;

    public void ShowOrHide(bool isShow)
    {
        if (isShow) Show();
        else Hide();
    }

    /// <summary>Runs after every <see cref="Show"/>.</summary>
    public virtual void RefreshData() { }

    public virtual void UpdateCardRequestObject() { }

    public virtual void UpdateCardRequestTitle() { }

    /// <summary>Asked at every refresh of the lobby, also while the tab is hidden.</summary>
    /// <param name="stringToShowInHint">A number is added to the count on the lobby's button.</param>
    /// <param name="priority">The lobby's button takes the sprite with the highest.</param>
    public virtual void UpdateOwnHint(out bool ShowHint, out string stringToShowInHint, out Sprite? spriteToShow, out int priority)
    {
        ShowHint = false;
        stringToShowInHint = "";
        spriteToShow = null;
        priority = 0;
    }
}
