/*
 * Rams the enemies of the holder in both directions. When the holder moves, Ramming.Meet calls
 * GetSingleDamageDA for the players it picks; when another player walks past, the same method runs
 * for that player. Each meeting deals one hit and leaves one Korrinel_KungFu_WeakBuff on the
 * player who was met.
 */
namespace ZarnGame;

/// <summary>Hits and bruises the enemies whom its holder meets.</summary>
public class Korrinel_KungFu_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private readonly int damageValue = (int)levelRow.param1;

    public override List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) =>
        Ramming.Meet(buffCarrier.ownerPlayer, model, GetSingleDamageDA);

    /// <summary>
    /// An ally who walks past gives an empty list, so they get neither the hit nor the bruise.
    /// </summary>
    public override List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        walkingPlayer.IsAllyOf(buffCarrier.ownerPlayer) ? [] : GetSingleDamageDA(walkingPlayer, model);

    public List<DisplayActionBase> GetSingleDamageDA(PlayerBase player, BattleModel model) =>
    [
        GoesOff(buffCarrier.ownerPlayer),
        .. Ramming.Hit(player, GetDamage()),
        .. player.buffCarrier.AddBuff(new Korrinel_KungFu_WeakBuff(buffCarrier.ownerPlayer.playerIndex), model),
    ];

    /// <summary>
    /// Hit and description both take the damage from here, so the two can't drift apart.
    /// </summary>
    public DamageData GetDamage() => Ramming.Damage(damageValue, buffCarrier.ownerPlayer.playerIndex);

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        RowText(BuffDescDisplayer.ShownValue(GetDamage(), dataModel));
}
