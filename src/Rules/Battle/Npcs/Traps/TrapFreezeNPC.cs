/*
 * Damages and freezes a player who stops on it, then goes off through OnNPCExplosion.
 * OnPlayerStayTriggerNPC first checks the reach, then asks whether the player is protected, and
 * leaves out the freeze if so. Freeze picks the way of holding the player by whether they have
 * already thrown in their own turn.
 */
namespace ZarnGame;

/// <summary>Freezes the first player who stops on it, unless their awake secret cancels it.</summary>
public class TrapFreezeNPC : NPCWithDamageBase
{
    public DistanceStruct distanceStruct = new(EDistanceRule.RectangleDistance, 0);
    public int freezeTurns;

    public TrapFreezeNPC(int freezeTurns, int aliveTurns, DamageData damageData)
    {
        this.freezeTurns = freezeTurns;
        this.aliveTurns = aliveTurns;
        this.damageData = damageData;
    }

    public TrapFreezeNPC(int cardId, int cardLevel)
    {
        if (!TakeDamageOfCard(cardId, cardLevel, EDamageSourceType.Freeze, out _, out var numbers)) return;
        freezeTurns = (int)numbers.param1;
        aliveTurns = (int)numbers.param2;
        // Written after TakeDamageOfCard, so param3 is the base damage whatever that call put
        // there.
        damageData.originValue = (int)numbers.param3;
    }

    public override ENPCType npcType => ENPCType.TrapFreeze;

    public override List<DisplayActionBase>? OnTurnStart(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId) =>
        CountDownOrClear(currentSlot, model, ownerPlayerId);

    public override List<DisplayActionBase>? OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model)
    {
        if (!Reaches(player, distanceStruct, model)) return [];
        // Asked before the list is built, because the answer decides on the freeze and its own
        // actions close the list. The trap explodes in both cases, so protection uses it up too.
        var isProtected = player.CheckAwakeCardTakePlace(damageData.casterIndex, model, out var protection);
        return
        [
            new TriggerNPCDA(player.playerIndex, this, isPositive: true),
            .. isProtected ? [] : Freeze(player, model),
            .. OnNPCExplosion(player.currentSlot!, model) ?? [],
            .. protection,
        ];
    }

    /// <summary>
    /// With freezeTurns 2, a player who has thrown this turn gets a buff of 3, since the running
    /// turn uses one up; another player is seized for 2.
    /// </summary>
    private List<DisplayActionBase> Freeze(PlayerBase player, BattleModel model) =>
    [
        new ReceiveDamageDA(player.playerIndex, damageData),
        .. HasWalkedHere(player, model) ? new FreezeBuff(freezeTurns + 1).Hold(player, model) : FreezeBuff.Seize(player, freezeTurns, model),
    ];

    /// <summary>Their current turn counts too, although the ice holds them only from the next one on. Others are held in the turn that comes.</summary>
    private static bool HasWalkedHere(PlayerBase player, BattleModel model) =>
        player.playerIndex == model.currentPlayerIndex && model.HasThrownThisTurn;

    /// <summary>More turns and more damage.</summary>
    public override void EditValue(float[] values)
    {
        // Null or fewer than two values change nothing, and further values are ignored. Fractions
        // are cut off: 1.9 and 50.5 add 1 turn and 50 damage.
        if (values is not [var turns, var damage, ..]) return;
        aliveTurns += (int)turns;
        damageData.originValue += (int)damage;
    }
}
