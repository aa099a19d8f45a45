using Engine;

namespace ZarnGame.Client;

/// <summary>A hero's story and own numbers.</summary>
public class CharCardInfoPanel_InfoPanel : CharCardInfoPanel_PanelBase
{
    [Part] public Image charTokenImg = null!;
    [Part] public Text charDesc = null!;
    public List<SingleAttributePanel> infoAttributes = [];
}
