/*
 * Adds dice through its base class and deals damage at meetings. The holder's own steps and other
 * players' steps arrive through different hooks, but both end in RunInto, which builds the trigger
 * and the damage. OnTakeDamage watches the hits on the holder and removes the buff when one wrecks
 * the car.
 */
namespace ZarnGame;

/// <summary>Hits everybody whom it meets and every enemy who walks into it, until an enemy's hit wrecks it.</summary>
public class CarBuff : VehicleBuff
{
    private const int LicenceCardId = 60;

    private readonly int damageValue;

    public CarBuff(int diceCount, int damageValue, int casterIndex) : base(diceCount)
    {
        this.damageValue = damageValue;
        this.casterIndex = casterIndex;
        buffType = EBuffType.Car;
    }

    /// <summary>
    /// Shows the meeting damage to outside code; CarCard compares it to tell whether a new car
    /// would differ.
    /// </summary>
    public override int DamageOfMeeting => damageValue;

    public DamageData GetDamageData() =>
        new(EDamageSourceType.DirectDamage) { damageType = EDamageType.NormalDamage, originValue = damageValue, casterIndex = casterIndex };

    public override List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) =>
        Ramming.Meet(buffCarrier.ownerPlayer, model, (player, _) => RunInto(player), alsoAllies: true);

    public override List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        walkingPlayer.IsAllyOf(buffCarrier.ownerPlayer) ? [] : RunInto(walkingPlayer);

    public override List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model)
    {
        // A hit wrecks the car only if it has a caster, is normal damage, falls outside the
        // holder's own turn and finds the buff still in place. The last test keeps a further hit
        // from showing the effect and removing the buff twice.
        var isWrecked = damage.casterIndex >= 0 && damage.damageType == EDamageType.NormalDamage
            && model.TurnOwner != player.playerIndex && !hasRemoved;
        return isWrecked ? [player.currentSlot!.ShowEffect("BoomSmall"), .. OnRemoveSelf(model)] : [];
    }

    /// <summary>
    /// Asks the carrier first, so a car that is not its hardest hitter at meetings adds neither
    /// trigger nor damage.
    /// </summary>
    private List<DisplayActionBase> RunInto(PlayerBase player) => buffCarrier.HitsHardestAtMeetings(this)
        ?
        [
            new TriggerBuffDA(buffCarrier.ownerPlayer.playerIndex, this, LicenceCardId, isPositive: true),
            new ReceiveDamageDA(player.playerIndex, GetDamageData()),
        ]
        : [];

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        RowText(diceCount, BuffDescDisplayer.ShownValue(GetDamageData(), dataModel));
}
