/*
 * Turns a card's rarity, and whether it is owned, into a picture's name and loads it through the
 * shared lookup. Day folds the night rarities into their day ones before a name is chosen by
 * rarity. Loaders that go through LoadSpriteInAtlas, as LoadCardBack does, give null for a missing
 * picture; those that go through SpriteOf or LoadAsset throw PrefabNotFoundException.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Cards: their art, frames and backs by rarity.</summary>
public static partial class StaticDataGetter
{
    /// <summary>
    /// Holds the frames of character cards as well as the backs, since their loaders also go
    /// through LoadCardBack.
    /// </summary>
    private const string CardBacks = "Sprite/CardBack/";

    public static Sprite? LoadUICardSprite(string name) => LoadSpriteInAtlas("Sprite/CardUISprite/", name);

    public static Sprite? LoadUICardIcon(string name) => LoadSpriteInAtlas("Sprite/CardIcon/", name);

    public static Sprite? LoadCardBack(string name) => LoadSpriteInAtlas(CardBacks, name);

    /// <summary>
    /// The owned flag changes the name for character and legendary cards alone: an unowned
    /// character_night becomes character, then "charBg" + "Inactive", and loads
    /// Sprite/CardBack/charBgInactive. A rarity that is not listed gets the normal back.
    /// </summary>
    public static Sprite? LoadCardBack(CardRarityType rarity, bool owned) => LoadCardBack(Day(rarity) switch
    {
        CardRarityType.rare => "rare",
        CardRarityType.epic => "epic",
        CardRarityType.character => "charBg" + Owned(owned),
        CardRarityType.legendary => "charLegendBg" + Owned(owned),
        CardRarityType.locked => "locked",
        CardRarityType.secret => "IconCardSecret",
        _ => "normal",
    });

    public static Sprite? LoadCardBackWhite(CardRarityType rarity) => LoadCardBack(Day(rarity) switch
    {
        CardRarityType.rare => "rareWhite3",
        CardRarityType.epic => "epicWhite3",
        CardRarityType.character => "charBgWhite",
        CardRarityType.legendary => "charLegendBgWhite",
        CardRarityType.locked => "locked",
        CardRarityType.secret => "IconCardSecret",
        _ => "normalWhite3",
    });

    /// <summary>
    /// A rarity other than character and legendary gets the plain charFrame even if unowned, as no
    /// suffix is added there.
    /// </summary>
    public static Sprite? LoadCharCardFrame(CardRarityType rarity, bool owned) => LoadCardBack(Day(rarity) switch
    {
        CardRarityType.legendary => "charLegendFrame" + Owned(owned),
        CardRarityType.character => "charFrame" + Owned(owned),
        _ => "charFrame",
    });

    public static Sprite? LoadCharCardFrameWhite(CardRarityType rarity) =>
        LoadCardBack(Day(rarity) == CardRarityType.legendary ? "charLegendFrameWhite" : "charFrameWhite");

    /// <summary>
    /// Shadow, mask and cover take their names from CharacterKind, so a new kind needs a picture in
    /// each of the three folders, or SpriteOf throws.
    /// </summary>
    public static Sprite LoadCharCardShadow(CardRarityType rarity, bool owned) => SpriteOf("Sprite/Card_Shadow/", CharacterKind(rarity, owned));

    public static Sprite LoadCharCardMask(CardRarityType rarity, bool owned) => SpriteOf("Sprite/Card_Mask/", CharacterKind(rarity, owned));

    public static Sprite LoadCharCardNotFoundCover(CardRarityType rarity, bool owned) => SpriteOf("Sprite/Card_NotFoundCover/", CharacterKind(rarity, owned));

    public static Sprite LoadCardFrame(string name) => SpriteOf("Sprite/CardFrame/", name);

    public static Sprite LoadCardPointFrame(string name) => SpriteOf("Sprite/CardPointFrame/", name);

    public static Sprite LoadCardBarFrame(string name) => SpriteOf("Sprite/CardBarFrame/", name);

    public static Sprite LoadCardTypeSprite(string name) => SpriteOf("Sprite/CardType/", name);

    public static Sprite LoadCardInfoIconImage(string name) => SpriteOf("Sprite/CardInfoIcon/", name);

    public static Sprite LoadAttrIconSprite(string name) => SpriteOf("Sprite/AttrIcon/", name);

    /// <param name="color">"Blue", "Green" or "White".</param>
    public static Sprite LoadScrollBarImage(string color) => SpriteOf("Sprite/DeckUI/", "Bar" + color);

    /// <summary>
    /// The enum member's own name ends the picture's name: epic_night becomes epic and loads
    /// Sprite/DeckUI/Frameepic. Renaming a member of CardRarityType therefore changes the path here
    /// and in LoadUIDeckBG.
    /// </summary>
    public static Sprite LoadUIDeckFrame(CardRarityType rarity) => SpriteOf("Sprite/DeckUI/", "Frame" + Day(rarity));

    public static Sprite LoadUIDeckBG(CardRarityType rarity) => SpriteOf("Sprite/DeckUI/", "BG" + Day(rarity));

    /// <summary>
    /// Materials are looked up by name alone; the folder shows up only in the exception's message.
    /// </summary>
    public static Material LoadCardBackMaterial(string name) => LoadAsset<Material>("Materials", name);

    private static string Owned(bool owned) => owned ? "" : "Inactive";

    /// <summary>
    /// Ownership is tested before rarity, so an unowned legendary card gives inactivateChar, not
    /// legendChar.
    /// </summary>
    private static string CharacterKind(CardRarityType rarity, bool owned) =>
        !owned ? "inactivateChar" : Day(rarity) == CardRarityType.legendary ? "legendChar" : "normalChar";

    /// <summary>Cards that are played at night look as by day.</summary>
    private static CardRarityType Day(CardRarityType rarity) => rarity switch
    {
        CardRarityType.normal_night => CardRarityType.normal,
        CardRarityType.rare_night => CardRarityType.rare,
        CardRarityType.epic_night => CardRarityType.epic,
        CardRarityType.character_night => CardRarityType.character,
        CardRarityType.legendary_night => CardRarityType.legendary,
        _ => rarity,
    };
}
