/*
 * Holds the parts of the active skill's page, which UICharCardInfo fills for the shown level and
 * extends with level-up gains.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A hero's active skill.</summary>
public class CharCardInfoPanel_ActivePanel : CharCardInfoPanel_PanelBase
{
    [Part] public Image charActiveImg = null!;
    [Part] public Text charActiveName = null!;
    [Part] public Text _cardInfoText = null!;
    [Part] public IconPanel charActiveIconPanel = null!;
    public List<SingleAttributePanel> activeAttributes = [];
}
