/*
 * Announces that a player turns a hit back on reflectTargetIndex. Execute only looks the player up
 * and applies no damage here; the card shows up in the history.
 */
namespace ZarnGame;

public class ReflectDamageDA : DisplayActionBase
{
    public int playerIndex;
    public int reflectTargetIndex;
    public DamageData? damage;
    public int useCard_ID;

    public ReflectDamageDA(int playerIndex, int reflectTargetIndex, int useCard_ID)
    {
        this.playerIndex = playerIndex;
        this.reflectTargetIndex = reflectTargetIndex;
        this.useCard_ID = useCard_ID;
    }

    public override bool ShouldCheckDeath => true;

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        this.FindPlayer(model, playerIndex);
    }

    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            // The card ID travels as text in specialCase; Resist passes the helmet's.
            receiverIndex = playerIndex, isSub = true, specialCase = useCard_ID.ToString(), DAname = GetType().Name,
        },
    ];
}
