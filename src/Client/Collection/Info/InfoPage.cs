using Engine;

namespace ZarnGame.Client;

/// <summary>The content of one tab of an info popup.</summary>
[NeedsRect]
public abstract class InfoPage : Component
{
    /// <summary>Called when the page's tab is opened, after its layout.</summary>
    public virtual void OnShowPanel() { }
}

/// <summary>A page of <see cref="CardInfoPanel"/>.</summary>
public abstract class CardInfoPanel_PanelBase : InfoPage;

/// <summary>A page of <see cref="CharCardInfoPanel"/>.</summary>
public abstract class CharCardInfoPanel_PanelBase : InfoPage;
