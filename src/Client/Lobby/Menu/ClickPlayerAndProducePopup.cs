using Engine;

namespace ZarnGame.Client;

/// <summary>Opens the context menu when its object, such as a name or a share icon, is clicked.</summary>
[NeedsRect]
public class ClickPlayerAndProducePopup : Component, IClickHandler
{
    [NotCopied] public List<SubMenuButton> controlButtons = [];

    public void Init(List<SubMenuButton> buttons) => controlButtons = buttons;

    public void OnPointerClick(PointerEvent e)
    {
        if (controlButtons.Count > 0) ClickPlayerSubPanel.Open(controlButtons);
    }
}
