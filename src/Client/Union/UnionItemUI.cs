using Engine;

namespace ZarnGame.Client;

/// <summary>A union's badge and name. A template may leave either out.</summary>
[NeedsRect]
public class UnionItemUI : Component
{
    public Image? badgeImage;
    public Text? nameText;

    public void SetData(TinyUnionData union)
    {
        if (badgeImage != null) badgeImage.Sprite = UnionUIHelper.Instance.GetUnionIcon(union);
        if (nameText != null) nameText.Content = UnionTexts.Read(union.Name);
    }
}
