using Engine;

namespace ZarnGame.Battle;

/// <summary>One of a character's values.</summary>
[NeedsRect]
public class BattleCharInfoPanel_Attribute : Component
{
    [Part] public Image icon = null!;
    [Part] public Text valueText = null!;

    /// <param name="name">As the table of attributes knows it.</param>
    public void SetData(string name, float value)
    {
        var attribute = AttrNameExtendExcelManager.Instance.GetDataByID(name);
        if (attribute is not null) icon.Sprite = StaticDataGetter.LoadAttrIconSprite(attribute.iconName);
        valueText.Content = $"{attribute?.prefix}{value:0.#}{attribute?.suffix}";
    }
}
