using Engine;

namespace ZarnGame.Client;

/// <summary>A name and its value in a deck preview.</summary>
[NeedsRect]
public class DeckPreview_Attribute : Component
{
    [Part] public Image imgAttr = null!;
    [Part] private Text txtAttrName = null!;
    [Part] private Text txtAttrValue = null!;

    public void SetAttr(string name, string value)
    {
        txtAttrName.Content = name;
        txtAttrValue.Content = value;
    }
}
