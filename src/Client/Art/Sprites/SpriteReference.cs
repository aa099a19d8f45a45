/*
 * Ties columns of static tables to sprite folders, so that a name in a column can be matched with
 * the full names in SpriteCatalog, which begin with the folder.
 */
namespace ZarnGame;

/// <summary>A column of a static table that names sprites, and the folder they lie in. The content check follows them all.</summary>
public sealed record SpriteReference(string Table, string Column, string Folder)
{
    /// <summary>
    /// Tables and folders may repeat, so neither identifies an entry alone. Each folder ends with a
    /// slash, as SpriteCatalog.NamesIn cuts off exactly the text it is given: without the slash,
    /// the remaining names would start with one.
    /// </summary>
    public static readonly IReadOnlyList<SpriteReference> All =
    [
        new("ArenaSettingExcelEntity", "bgName", "Sprite/BattleBG/"),
        new("BaseCardExcelEntity", "imageName", "Sprite/CardUISprite/"),
        new("BlessExcelEntity", "blessIcon", "Sprite/CardUISprite/"),
        new("NPCExcelEntity", "iconName", "Sprite/CardUISprite/"),
        new("BuffExcelEntity", "iconName", "Sprite/Buff/"),
        new("CardRuleExcelEntity", "pic", "Sprite/CardInfoIcon/"),
        new("CharCardExtendExcelEntity", "activeSkillIconName", "Sprite/Skills/Active/"),
        new("CharCardExtendExcelEntity", "passiveSkillIconName", "Sprite/Skills/Passive/"),
        new("MapSlotExcelEntity", "iconName", "Sprite/Slot/"),
        new("WonderExcelEntity", "iconName", "Sprite/Wonder/"),
        new("WonderSkinExcelEntity", "iconImage", "Sprite/WonderSkinIcon/"),
        new("WonderSkinPrefabExcelEntity", "imageName", "Sprite/WonderInBattle/"),
        new("CustomDiceExcelEntity", "DiceIconImage", "Sprite/DiceSkinIcon/"),
        new("DiceStatusExcelEntity", "iconName", "Sprite/Dice/"),
    ];
}
