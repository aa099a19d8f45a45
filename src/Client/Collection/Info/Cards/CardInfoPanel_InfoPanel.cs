using Engine;

namespace ZarnGame.Client;

/// <summary>A battle card's description and numbers.</summary>
public class CardInfoPanel_InfoPanel : CardInfoPanel_PanelBase
{
    [Part] public Text desc = null!;
    public List<SingleAttributePanel> infoAttributes = [];
}
