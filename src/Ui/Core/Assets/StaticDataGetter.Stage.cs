/*
 * Finds what a battle shows: templates for the board, effects and dice, and the pictures of
 * arrows, tiles, wonders and numbers. Nullable results are null when nothing is found, so the
 * caller has to check them; the other loaders throw PrefabNotFoundException. LoadEffectObject and
 * LoadSlotEffectObject instantiate what they find, while the other template loaders return the
 * template itself. Several pictures are chosen by a number or direction, which is turned into part
 * of a name.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>What stands on the battle's board, and its pictures.</summary>
public static partial class StaticDataGetter
{
    /// <summary>
    /// LoadCharacterArrowSprite_ByIndex picks by position, so the order matters to its callers: 0
    /// is PlayerArrow, 3 is ArrowYellow.
    /// </summary>
    private static readonly string[] Arrows = ["PlayerArrow", "RivalArrow", "ArrowBlue", "ArrowYellow"];

    /// <summary>
    /// Also finds templates that LoadBattlePrefab or LoadPlayerEffectPrefab would find, because the
    /// folder plays no part in the search.
    /// </summary>
    public static SceneObject? LoadPrefab(string name) => FindAsset<SceneObject>("Prefab/", name);

    public static SceneObject? LoadBattlePrefab(string name) => FindAsset<SceneObject>("Prefab/Battle/", name);

    public static SceneObject? LoadPlayerEffectPrefab(string name) => FindAsset<SceneObject>("Prefab/PlayerEffect/", name);

    /// <summary>Also finds the object by its buff's name, which lacks the prefix "Possess".</summary>
    public static SceneObject? LoadPossessObj(string name) =>
        FindAsset<SceneObject>("Prefab/Possess/", name.StartsWith("Possess", StringComparison.Ordinal) ? name : "Possess" + name);

    public static SceneObject? LoadCharacterArrow() => FindAsset<SceneObject>("Play/CharacterArrow/", "CharacterArrow");

    /// <summary>A new copy, ready to be played.</summary>
    public static SceneObject? LoadEffectObject(string name) => CopyOf("Prefab/Effect/", name);

    /// <summary>A new copy, ready to be played.</summary>
    public static SceneObject? LoadSlotEffectObject(string name) => CopyOf("Prefab/Effect/Slot/", name);

    public static SceneObject LoadSlotPrefab(string name) => TemplateOf("Prefab/MapSlot/", name);

    public static SceneObject LoadBattleNPC(string name) => TemplateOf("Prefab/NPC/", name);

    public static SceneObject LoadBattleSundry(string name) => TemplateOf("Prefab/Sundry/", name);

    public static SceneObject LoadDicePrefab(string name) => TemplateOf("Prefab/Dice/", name);

    public static SceneObject LoadBattleDecoPrefab(string name) => TemplateOf("Prefab/HomeLand/", name);

    public static Sprite? LoadBattleUISprite(string name) => LoadSpriteInAtlas("Sprite/Battle/", name);

    /// <summary>
    /// The index must be from 0 to 3; another one throws IndexOutOfRangeException, whereas an arrow
    /// without a picture gives null.
    /// </summary>
    public static Sprite? LoadCharacterArrowSprite_ByIndex(int index) => LoadBattleUISprite(Arrows[index]);

    /// <summary>
    /// Two pictures serve four directions for each side: one's own arrow pointing down is
    /// PlayerBottom1, a rival's pointing left is RivalBottom2.
    /// </summary>
    public static Sprite? LoadCharacterArrowSprite(bool isSelf, EDirection direction) =>
        LoadBattleUISprite((isSelf ? "PlayerBottom" : "RivalBottom") + (direction is EDirection.Right or EDirection.Down ? "1" : "2"));

    public static Sprite LoadBuffIcon(string name) => SpriteOf("Sprite/Buff/", name);

    public static Sprite LoadSlotSprite(string name) => SpriteOf("Sprite/Slot/", name);

    /// <summary>
    /// A texture is taken from the sprite of the same path, so the picture must be known to the
    /// sprite store under Texture/Tile/, or this throws.
    /// </summary>
    public static Texture LoadSlotTexture(string name) => LoadAsset<Texture>("Texture/Tile/", name);

    public static Texture LoadMiddleSlotTexture(string name) => LoadAsset<Texture>("Texture/Tile/Middle/", name);

    public static Texture LoadWonderTexture(string name) => LoadAsset<Texture>("Texture/Wonders/", name);

    public static Sprite LoadWonderIcon(string name) => SpriteOf("Sprite/Wonder/", name);

    public static Sprite LoadWonderInBattleIcon(string name) => SpriteOf("Sprite/WonderInBattle/", name);

    public static Sprite LoadWonderSkinIcon(string name) => SpriteOf("Sprite/WonderSkinIcon/", name);

    public static Sprite LoadArenaWonderCardSprite(string name) => SpriteOf("Sprite/ArenaWonderCard/", name);

    public static Sprite LoadDiceStatus(string name) => SpriteOf("Sprite/Dice/", name);

    /// <summary>
    /// The zero is a fixed part of the name and no padding: 4 loads Roll-04, but 12 would ask for
    /// Roll-012.
    /// </summary>
    public static Sprite LoadDiceNum_Roll(int number) => LoadDiceStatus($"Roll-0{number}");

    /// <summary>
    /// LoadDiceNum_Step falls back on this picture when its own, such as dice07 for 7, is missing;
    /// without Roll, that method throws, too.
    /// </summary>
    public static Sprite LoadDiceRoll() => LoadDiceStatus("Roll");

    /// <summary>A plain die for a number that no three dice can show.</summary>
    public static Sprite LoadDiceNum_Step(int number) =>
        FindAsset<Sprite>("Sprite/Dice/", $"dice{number:00}") is { } picture ? picture : LoadDiceRoll();

    public static Sprite LoadDiceSkinIcon(string name) => SpriteOf("Sprite/DiceSkinIcon/", name);

    /// <summary>
    /// Shares its pictures with LoadStepNumber but not the limit: 12 asks for "9+" here and for
    /// "12" there.
    /// </summary>
    public static Sprite? LoadNumber_Green(int number) => LoadSpriteInAtlas("Sprite/Number/Green/", Digit(number));

    /// <summary>Unlike a count, it is written out above nine.</summary>
    public static Sprite? LoadStepNumber(int step) => LoadSpriteInAtlas("Sprite/Number/Green/", $"{step}");

    public static Sprite? LoadNumber_Blue(int number) => LoadSpriteInAtlas("Sprite/Number/Blue/", Digit(number));

    /// <param name="unloadOthers">A battle needs one island.</param>
    public static Sprite GetBattleIsland(string name, bool unloadOthers = false) => OnlyOne("Sprite/Map/", name, unloadOthers);

    public static Sprite GetBattleBG(string name) => SpriteOf("Sprite/BattleBG/", name);

    public static Sprite GetBattleMiniMap(string name) => SpriteOf("Sprite/MapInMain/", name);

    /// <summary>
    /// Keeps a count within the pictures there are: -3 gives "0", 9 gives "9" and 10 gives "9+".
    /// </summary>
    private static string Digit(int number) => number < 0 ? "0" : number > 9 ? "9+" : $"{number}";

    /// <summary>
    /// Serves the battle's island here and the homeland background in GetBattleDecoBackground. The
    /// flag has no influence on which sprite is returned.
    /// </summary>
    private static Sprite OnlyOne(string folder, string name, bool unloadOthers)
    {
        // Comes before the sprite is looked up and passes its name along, so that the call knows
        // which one is wanted.
        if (unloadOthers) UnloadOtherAssets(folder, name);
        return SpriteOf(folder, name);
    }
}
