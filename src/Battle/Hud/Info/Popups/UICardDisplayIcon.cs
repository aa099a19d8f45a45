/*
 * Chooses a front sign and a back plate by card type and loads both from one folder. SetUp takes
 * the names from the two static methods, which other code can also call without an instance. Enum
 * names are built into the sprite names, so renaming a member changes which asset is looked up.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows what kind of card it is, as a sign on a plate.</summary>
[NeedsRect]
public class UICardDisplayIcon : Component
{
    private const string _iconSpriteName = "Sprite/CardDisplayIcon/";
    private const string _defaultBackName = "CardAttack";

    [Part] public Image _frontIcon = null!;
    [Part] public Image _backIcon = null!;

    /// <summary>
    /// Skill borrows the sign of Attack but keeps its own plate: IconCardType_Attack on
    /// CardTypePanel_Skill.
    /// </summary>
    public static string GetFrontName(ECardDisplayType type) => type switch
    {
        ECardDisplayType.Attack or ECardDisplayType.Skill => "IconCardType_Attack",
        ECardDisplayType.Move or ECardDisplayType.Dice => $"IconCardType_{type}",
        _ => _defaultBackName,
    };

    public static string GetBackName(ECardDisplayType type) =>
        type is ECardDisplayType.Attack or ECardDisplayType.Move or ECardDisplayType.Dice or ECardDisplayType.Skill
            ? $"CardTypePanel_{type}"
            : _defaultBackName;

    public void SetUp(ECardDisplayType type)
    {
        _frontIcon.Sprite = StaticDataGetter.LoadAsset<Sprite>(_iconSpriteName, GetFrontName(type));
        _backIcon.Sprite = StaticDataGetter.LoadAsset<Sprite>(_iconSpriteName, GetBackName(type));
    }
}
