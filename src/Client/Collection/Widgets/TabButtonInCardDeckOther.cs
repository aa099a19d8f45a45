using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A sub-tab: a word that is underlined while its page is open.</summary>
[NeedsRect]
public class TabButtonInCardDeckOther : Component
{
    [Part] private Text txtText = null!;
    [Part] private SceneObject img_BotLine = null!;

    // The text colours of the open and of a closed sub-tab.
    private SKColor color = Palette.Ink;
    private SKColor colorX = Palette.Ink;

    public void Toggle(bool isOpen)
    {
        img_BotLine.Active = isOpen;
        txtText.Color = isOpen ? color : colorX;
    }
}
