/*
 * Waits on its holder until a hit passes CheckToActivate, then removes itself and puts an
 * AngryBuff in its place. The numbers given to the constructor are meant for that later buff.
 */
namespace ZarnGame;

/// <summary>The next hit makes its holder angry and stronger.</summary>
public class AngrySecretBuff : DirectDamageDefenseSecretBuff
{
    private const float Points = 50;
    private const int defValue = 0;

    private readonly int angryBuffRound;
    private readonly int atkValue;

    public AngrySecretBuff(int roundCount, int atkValue)
    {
        // These are the rounds of the anger, not of the waiting secret, whose own roundCount isn't
        // set here.
        angryBuffRound = roundCount;
        this.atkValue = atkValue;
        buffType = EBuffType.AngrySecret;
    }

    public override List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model)
    {
        // The dictionary check keeps a secret that has already left its holder from answering
        // another hit.
        if (!CheckToActivate(model.TurnOwner, player.playerIndex, damage) || !player.buffCarrier.buffDictionary.ContainsKey(buffId)) return [];
        var anger = new AngryBuff(angryBuffRound, atkValue, defValue, EBuffType.Angry, player.playerIndex, EBuffUtilityType.Positive);
        // The secret goes first and the anger comes last, so the effects play between the two. The
        // holder must stand on a slot here.
        return
        [
            .. OnRemoveSelf(model),
            new PerformanceDA("Shock", player.playerIndex, withTrigger: true),
            player.currentSlot!.ShowEffect("Rageboom"),
            .. player.buffCarrier.AddBuff(anger, model),
        ];
    }

    public override string GetRealDesc(bool isSecret, PlayerBase? player) => isSecret ? base.GetRealDesc(true, player) : RowText(atkValue, defValue);

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points;
}
