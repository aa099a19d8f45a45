/*
 * Maps a card's display type, rarity and image name to sprites in atlas folders.
 * CardInfoDisplayBase picks the skill decoder for ActiveSkill cards and the battle decoder
 * otherwise, then awaits the three pictures together. Subclasses change a source by overriding one
 * getter.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Where a card display takes its pictures from.</summary>
public class CardInfoDefaultDecoder
{
    private const string CardSprites = "Sprite/NewCard/";

    public static CardInfoDefaultDecoder Default { get; } = new();

    public virtual Task<Sprite?> GetBackGroundSprite(ECardDisplayType displayType) => Load(CardSprites, GetBackName(displayType));

    public virtual Task<Sprite?> GetIconSprite(string spriteName) => Load(CardSprites, spriteName);

    /// <summary>
    /// For example, rare and rare_night both load "IconCardRarity_Silver"; a rarity that isn't
    /// listed gets Copper.
    /// </summary>
    public virtual Task<Sprite?> GetRarity(CardRarityType rarityType) => Load(CardSprites, GetRarityType(rarityType));

    /// <summary>
    /// Types without an own case get the attack back.
    /// </summary>
    public virtual string GetBackName(ECardDisplayType displayType) => displayType switch
    {
        ECardDisplayType.Move => "CardMove",
        ECardDisplayType.Dice => "CardDice",
        ECardDisplayType.Skill => "CardSkill",
        _ => "CardAttack",
    };

    /// <summary>Cards that are played at night look as by day.</summary>
    public virtual string GetRarityType(CardRarityType rarityType) => "IconCardRarity_" + rarityType switch
    {
        CardRarityType.rare or CardRarityType.rare_night => "Silver",
        CardRarityType.epic or CardRarityType.epic_night => "Gold",
        CardRarityType.character or CardRarityType.character_night => "Character",
        CardRarityType.legendary or CardRarityType.legendary_night => "Legendary",
        _ => "Copper",
    };

    /// <summary>
    /// Loads at once and returns a finished task, so awaiting it doesn't wait.
    /// </summary>
    protected static Task<Sprite?> Load(string folder, string name) => Task.FromResult(StaticDataGetter.LoadSpriteInAtlas(folder, name));
}

/// <summary>For cards in a battle.</summary>
public class CardInfoBattleDecoder : CardInfoDefaultDecoder
{
    /// <summary>
    /// Hides the base's Default, so the type named at the call decides which instance is returned.
    /// </summary>
    public static new CardInfoBattleDecoder Default { get; } = new();
}

/// <summary>For the heroes' skills, whose pictures lie elsewhere.</summary>
public class CardInfoPlayerSkillDecoder : CardInfoDefaultDecoder
{
    private const string _iconSkillSpriteName = "Sprite/PlayerSkillInBattle/";

    public static new CardInfoPlayerSkillDecoder Default { get; } = new();

    /// <summary>
    /// Only the icon's folder differs; backs and rarities still come from CardSprites.
    /// </summary>
    public override Task<Sprite?> GetIconSprite(string spriteName) => Load(_iconSkillSpriteName, spriteName);
}
