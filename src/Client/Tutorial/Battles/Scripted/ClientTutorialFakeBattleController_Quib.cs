/*
 * Alternates forced throws with two forced cards against an opponent with 2300 life.
 */
namespace ZarnGame.Client;

/// <summary>The battle of tutorial type 1.</summary>
public class ClientTutorialFakeBattleController_Quib : ClientTutorialFakeBattleController
{
    protected override int OpponentLife => 2300;
    protected override (int[] Opponent, int[] Own) DicePresets => ([1, 5, 3, 3], [3, 3, 6]);

    protected override void SetForceActionList()
    {
        // The IDs must differ from RollDiceStep and NoActionStep, which SetInputs has already
        // added, because adding a key twice to the dictionary throws.
        AddOneForceAction(0, ETutorialPIAType.RollDice);
        AddOneForceAction(1, ETutorialPIAType.UseCard, cardID: 2, isFromDeck: true, targetPlayerID: botID);
        AddOneForceAction(2, ETutorialPIAType.RollDice);
        AddOneForceAction(3, ETutorialPIAType.UseSlotDeckCard, cardID: 1, slot: (6, 0));
        AddOneForceAction(4, ETutorialPIAType.RollDice);
    }
}
