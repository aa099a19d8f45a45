namespace ZarnGame;

/// <summary>What one of the receiver's buffs has made of a hit: -40 if it took 40 % off.</summary>
public readonly record struct DefenceShare(AbilityBuffBase Buff, int Percent)
{
    /// <summary>The shares of all buffs that have changed the hit.</summary>
    internal static List<DefenceShare> Of(DamageData hit, PlayerBase receiver)
    {
        List<DefenceShare> shares = [];
        var rest = hit.defencePercentage;
        foreach (var buff in receiver.buffCarrier.Buffs)
        {
            DamageData own = new(hit.damageSource) { damageType = hit.damageType };
            buff.BuffDefense(own, receiver);
            buff.SecondBuffDefense(own, receiver);
            buff.ThirdBuffDefence(own, receiver);
            rest -= own.defencePercentage;
            Add(buff, (100 - own.defencePercentage) * own.secondDefensePercentage * own.thirdDefensePercentage / 10000 - 100);
        }
        // The hit that sets a helmet off is reduced, too, before the helmet has changed.
        if (receiver.buffCarrier.buffDictionary.Values.OfType<HelmetBuff>().FirstOrDefault() is { } helmet) Add(helmet, -rest);
        return shares;

        void Add(AbilityBuffBase buff, float percent)
        {
            if ((int)MathF.Round(percent) is not 0 and var rounded) shares.Add(new(buff, rounded));
        }
    }
}
