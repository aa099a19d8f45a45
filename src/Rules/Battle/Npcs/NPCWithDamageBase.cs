using System.Diagnostics.CodeAnalysis;

namespace ZarnGame;

public abstract class NPCWithDamageBase : NPCBase
{
    public DamageData damageData { get; set; } = new();

    /// <summary>Whether it also hits players who only pass.</summary>
    public virtual bool HitsInPassing => false;

    public override NPCBase Clone()
    {
        var copy = (NPCWithDamageBase)base.Clone();
        copy.damageData = damageData.Clone();
        return copy;
    }

    public override string GetRealDesc(string template) => string.Format(template, aliveTurns, ShownValue(damageData));

    /// <summary>The damage with the owner's strength, for descriptions.</summary>
    protected int ShownValue(DamageData damage) => ShownValue(damage, ownerPlayer);

    internal static int ShownValue(DamageData damage, PlayerBase? ownerPlayer)
    {
        var shown = damage.Clone();
        var ratios = ownerPlayer?.GetAllRatio(EDamageSourceType.Other);
        shown.attackPercentage = ratios?.attackPercentage ?? 100;
        shown.baseAttackPercentage = ratios?.baseAttackPercentage ?? 100;
        return shown.getFinalValue();
    }

    /// <summary>Whether the area, measured from the player's slot, has that slot in it.</summary>
    protected static bool Reaches(PlayerBase player, DistanceStruct area, BattleModel model) =>
        player.currentSlot?.GetCoordinate() is { } here
        && MapDistanceComputer.isViablePosition(model.mapData, here, EDirection.Middle, area, here);

    /// <summary>Builds an ownerless damage from a card's parameters, for NPCs that a map places.</summary>
    /// <returns>False, leaving the damage unchanged, if the card has no table row.</returns>
    protected bool TakeDamageOfCard(
        int cardId, int cardLevel, EDamageSourceType source, [NotNullWhen(true)] out BaseCardExcelEntity? card,
        [NotNullWhen(true)] out CardLevelExcelEntity? numbers)
    {
        card = BaseCardExcelManager.Instance.GetDataByID(cardId);
        numbers = CardLevelExcelManager.Instance.GetDataBy_CardID_Level(cardId, cardLevel);
        if (card == null || numbers == null) return false;
        damageData = new DamageData(source) { damageType = EDamageType.NormalDamage, originValue = (int)numbers.param1 };
        return true;
    }
}
