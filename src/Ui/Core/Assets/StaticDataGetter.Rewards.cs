/*
 * Joins a fixed folder and a given name into the path of a reward, chest, union or homeland asset
 * and passes it to the shared lookup. Loaders with a non-nullable result throw
 * PrefabNotFoundException when the asset is missing, while LoadQuestImage, LoadFamilyLoginGoldenBG
 * and FindIngredientIcon give null. Union badges and ingredient icons first translate their
 * argument into the name to load.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Chests, rewards, quests, ranks and unions.</summary>
public static partial class StaticDataGetter
{
    public static Sprite LoadUIChestSprite(string name) => SpriteOf("Sprite/ChestSprite/", name);

    public static Sprite LoadUIChestTopBotSprite(string name) => SpriteOf("Sprite/ChestSprite/TopBotPartChest/", name);

    public static Sprite LoadMainChestIconSprite(string name) => SpriteOf("Sprite/MainChestIcon/", name);

    public static Sprite LoadRewardIconBig(string name) => SpriteOf("Sprite/Quest/RewardIconBig/", name);

    public static Sprite LoadRewardIconSmall(string name) => SpriteOf("Sprite/Quest/RewardIconSmall/", name);

    /// <summary>
    /// Callers without a wish for a size get the small icon, so a change to LoadRewardIconSmall
    /// reaches them, too.
    /// </summary>
    public static Sprite LoadRewardIcon(string name) => LoadRewardIconSmall(name);

    public static Sprite? LoadQuestImage(string name) => LoadSpriteInAtlas("Sprite/Quest/", name);

    public static Sprite? LoadFamilyLoginGoldenBG() => LoadQuestImage("FamilyLoginGoldenBG");

    public static Sprite LoadConsumableImg(string name) => SpriteOf("Sprite/Consumable/", name);

    public static Sprite LoadPlayerBuffIcon(string name) => SpriteOf("Sprite/PlayerBuff/", name);

    /// <summary>What a reward draws behind it on its way.</summary>
    public static Material LoadGainItemTail(string name) => LoadAsset<Material>("Materials/GainItemTail/", name);

    public static Sprite LoadLeaderboardRankIconSprte(string name) => SpriteOf("Sprite/RankIcon/", name);

    public static Sprite LoadRewardQuestText(string name) => SpriteOf("Sprite/RewardQuestText/", name);

    public static Sprite LoadUIKnockout(string name) => SpriteOf("Sprite/Knockout/", name);

    public static Sprite LoadUIMedalForSingleModeSprite(string name) => SpriteOf("Sprite/SingleModeMedal/", name);

    /// <summary>
    /// KnownOrDefault decides which name is loaded, and it may differ from the argument. The chosen
    /// one still needs a picture in Sprite/Badges/, or SpriteOf throws.
    /// </summary>
    public static Sprite LoadUnionBadge(string name) => SpriteOf("Sprite/Badges/", UnionBadges.KnownOrDefault(name));

    /// <summary>
    /// Keeps the order of UnionBadges.Names. The list is filled at once, so a single badge without
    /// a picture makes the whole call throw.
    /// </summary>
    public static List<Sprite> LoadUnionBadges() => [.. UnionBadges.Names.Select(LoadUnionBadge)];

    public static Sprite LoadUnionEventIcon(string name) => SpriteOf("Sprite/UnionEventIcon/", name);

    /// <summary><c>null</c> for an ingredient that no event uses.</summary>
    public static Sprite? FindIngredientIcon(EGuildBossFightIngredientType ingredient) =>
        ShoppingActComponentExcelManager.Instance.GetLastExcelByIngredientType(ingredient) is { } component
            ? FindAsset<Sprite>("Sprite/UnionEventIcon/", component.itemImage)
            : null;

    /// <summary>
    /// Both sizes lie in one folder and differ by suffix: "Fort" loads Sprite/GuildBattle/Fort_icon
    /// if the small icon is wanted, else Sprite/GuildBattle/Fort.
    /// </summary>
    public static Sprite LoadTerritoryStageIcon(string name, bool loadSmallIcon) => SpriteOf("Sprite/GuildBattle/", loadSmallIcon ? name + "_icon" : name);

    /// <summary>
    /// The folder lacks its closing slash, which PathOf adds: "Tree" loads
    /// Sprite/HomeLand/DecoType/Tree, not DecoTypeTree.
    /// </summary>
    public static Sprite Load_Homeland_Deco_Icon(string itemName) => SpriteOf("Sprite/HomeLand/DecoType", itemName);

    public static Sprite Load_Homeland_Entity_Sprite(string itemName) => SpriteOf("Sprite/HomeLand/Facilities/", itemName);

    /// <param name="unloadOthers">A battle needs one.</param>
    public static Sprite GetBattleDecoBackground(string name, bool unloadOthers = false) => OnlyOne("Sprite/HomeLand/Facilities/", name, unloadOthers);

    public static Sprite Load_Homeland_Facility_Icon(string itemName) => SpriteOf("Sprite/HomeLand/Facilities/Icon", itemName);

    public static Sprite Load_Homeland_Facility_Icon_Piece_Back(string itemName) => SpriteOf("Sprite/HomeLand/Facilities/IconPiecesBack", itemName);

    public static Sprite Load_Homeland_Rarity_Icon(string itemName) => SpriteOf("Sprite/HomeLand/Facilities/RarityIcon", itemName);

    /// <summary>
    /// Gives a template although the folder is one of sprites: FindAsset keeps what follows the
    /// last slash and asks Templates for that, so the folder matters only in the exception's
    /// message.
    /// </summary>
    public static SceneObject Load_Homeland_Rarity_Partical_Prefab(string itemName) => TemplateOf("Sprite/HomeLand/Facilities/RarityParticalPrefab", itemName);

    public static Sprite Load_Homeland_Thumbnail(string itemName) => SpriteOf("Sprite/HomeLand/Thumbnail/", itemName);
}
