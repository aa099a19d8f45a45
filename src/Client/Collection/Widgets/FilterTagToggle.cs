using Engine;

namespace ZarnGame.Client;

/// <summary>A card tag that can be picked in the collection's filter: a medal, with or without its name.</summary>
[NeedsRect]
public class FilterTagToggle : Component
{
    private const string Medals = "Sprite/CardFilter/";

    public string cardTag = "";
    public Text? label;
    [Part] private Image medal = null!;
    [Part] private SceneObject pickedMark = null!;

    public void Show(bool isPicked)
    {
        medal.Sprite = GameSprites.Get(GameSprites.Store.Has(Medals + cardTag) ? Medals + cardTag : Medals + "any");
        if (label != null) label.Content = NewCardDeckPanel_Filter.NameOf(cardTag);
        pickedMark.Active = isPicked;
    }

    public void OnClick() => GetComponentInParent<NewCardDeckPanel_Filter>()!.ToggleValueChange(cardTag);
}
