/*
 * Works out finalDamage and collects the reactions to it before Execute touches the receiver's
 * life. PrepareSubActions passes one clone of the damage through resistance, ratios, conversion
 * and defence shares, so each step sees what the earlier ones left in it. A trial run then tells
 * whether the hit would kill, and the reactions to death, reflection and healing or harm are added
 * in that order.
 */
using System.Globalization;

namespace ZarnGame;

// Lets the buffs of both players react before life changes.
public partial class ReceiveDamageDA
{
    public override void PrepareSubActions(BattleModel model)
    {
        base.PrepareSubActions(model);
        var receiver = this.FindPlayer(model, playerIndex);
        // Set before cloning, so that finalDamage carries the receiver too.
        damage.receiverIndex = playerIndex;
        finalDamage = damage.Clone();
        mShouldShowAnimation = true;

        Resist(model, receiver, finalDamage);
        TakeRatios(model, receiver, finalDamage);
        AddSubActions(receiver.buffCarrier.ConvertDamageData(finalDamage));
        if (!model.ISAIUSE && finalDamage is { damageType: EDamageType.NormalDamage or EDamageType.ReflectDamage, canBeDefense: true })
            finalDamage.defenceShares = DefenceShare.Of(finalDamage, receiver);
        // Only a forecast: with executeThisDamage false the hit is left for Execute, while
        // reactions before death can still be queued.
        isDeath = receiver.ApplyFinalDamage(finalDamage, executeThisDamage: false);
        if (isDeath) AddSubActions(receiver.buffCarrier.OnPlayerPreDeath(receiver, model, finalDamage));

        ableToReflect = receiver.CheckAbleToReflectDamage(model.TurnOwner, finalDamage, model, out var reflection);
        if (ableToReflect) AddSubActions(reflection);

        // DamageOnDeath gets neither reaction.
        if (finalDamage.damageType == EDamageType.Heal) AddSubActions(receiver.buffCarrier.OnReceiveHeal(finalDamage, model));
        else if (finalDamage.damageType != EDamageType.DamageOnDeath) AddSubActions(receiver.OnTakeDamage(finalDamage, model));
    }

    private void Resist(BattleModel model, PlayerBase receiver, DamageData final)
    {
        if (!receiver.CheckAbleToResistDamage(model.TurnOwner, final, model, out var resistance)) return;
        var helmet = GameDefinitions.Instance.CARD_ID_Helmet;
        AddSubActions(resistance);
        subActions.Add(new CutInDA(ECutInType.Reaction, helmet.ToString(CultureInfo.InvariantCulture), playerIndex, damage.casterIndex, 1, 0));
        // Comes after the cut-in, and sends the hit back towards its caster under the same card
        // ID.
        subActions.Add(new ReflectDamageDA(playerIndex, damage.casterIndex, helmet));
    }

    private static void TakeRatios(BattleModel model, PlayerBase receiver, DamageData final)
    {
        // These defaults stay when casterIndex matches no player; healPercentage stays at 100 in
        // either case.
        final.attackPercentage = 100;
        final.baseAttackPercentage = 100;
        final.healPercentage = 100;
        if (model.getPlayer(final.casterIndex) is { } caster)
        {
            var attack = caster.GetAllRatio(final.damageSource);
            final.attackPercentage = attack.attackPercentage;
            final.baseAttackPercentage = attack.baseAttackPercentage;
        }
        final.defencePercentage = receiver.GetAllRatio(final.damageSource).defencePercentage;
    }
}
