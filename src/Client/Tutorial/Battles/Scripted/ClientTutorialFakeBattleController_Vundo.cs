/*
 * Forces four card or skill steps, with no throw among them, against an opponent with 6000 life.
 */
namespace ZarnGame.Client;

/// <summary>The battle of tutorial type 0.</summary>
public class ClientTutorialFakeBattleController_Vundo : ClientTutorialFakeBattleController
{
    protected override int OpponentLife => 6000;
    /// <summary>
    /// The player's throws are preset to 2 in rounds 1 and 2; from round 3 the first die really
    /// thrown counts.
    /// </summary>
    protected override (int[] Opponent, int[] Own) DicePresets => ([1, 5, 3, 3], [2, 2]);

    protected override void SetForceActionList()
    {
        AddOneForceAction(0, ETutorialPIAType.UseSlotDeckCard, cardID: 2, targetPlayerID: botID);
        AddOneForceAction(1, ETutorialPIAType.UseCard, cardID: 4, isFromDeck: true, targetPlayerID: selfID);
        AddOneForceAction(2, ETutorialPIAType.UseCard, cardID: 1, isFromDeck: true, slot: (6, 0));
        AddOneForceAction(3, ETutorialPIAType.UseActiveSkill, slot: (0, 0), targetPlayerID: selfID);
    }
}
