namespace ZarnGame;

/// <summary>What one of the receiver's buffs has made of a hit: -40 if it took 40 % off.</summary>
public readonly record struct DefenceShare(AbilityBuffBase Buff, int Percent)
{
    /// <summary>The shares of all buffs that have changed the hit.</summary>
    internal static List<DefenceShare> Of(DamageData hit, PlayerBase receiver)
    {
        // Buffs that changed only this hit have told their share themselves.
        List<DefenceShare> shares = [.. hit.defenceShares ?? []];
        foreach (var buff in receiver.buffCarrier.Buffs)
        {
            DamageData own = new(hit.damageSource) { damageType = hit.damageType };
            buff.BuffDefense(own, receiver);
            buff.SecondBuffDefense(own, receiver);
            buff.ThirdBuffDefence(own, receiver);
            var percent = (100 - own.defencePercentage) * own.secondDefensePercentage * own.thirdDefensePercentage / 10000 - 100;
            if ((int)MathF.Round(percent) is not 0 and var rounded) shares.Add(new(buff, rounded));
        }
        return shares;
    }
}
