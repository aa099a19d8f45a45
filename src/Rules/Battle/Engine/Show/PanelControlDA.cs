/*
 * Carries one ControlPanelType as a message to the control panel.
 */
namespace ZarnGame;

public class PanelControlDA : DisplayActionBase
{
    public ControlPanelType controlType;

    public PanelControlDA(ControlPanelType controlType) => this.controlType = controlType;
}
