/*
 * Holds the parts of the passive skill's page, which UICharCardInfo fills from the shown level's
 * passive skill.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A hero's passive skill.</summary>
public class CharCardInfoPanel_PassivePanel : CharCardInfoPanel_PanelBase
{
    [Part] public Image charPassiveImg = null!;
    [Part] public Text charPassiveName = null!;
    [Part] public Text charPassiveDesc = null!;
    public List<SingleAttributePanel> passiveAttributes = [];
}
