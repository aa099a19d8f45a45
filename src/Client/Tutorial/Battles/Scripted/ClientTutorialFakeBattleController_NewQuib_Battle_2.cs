/*
 * Plays the second lesson with a fixed deck that contains the cards its steps ask for, 2 and 1. A
 * win earns SecondBattle, after which StartTutorialFakeBattle moves on to the free battle.
 */
namespace ZarnGame.Client;

/// <summary>The second battle of tutorial type 2.</summary>
public class ClientTutorialFakeBattleController_NewQuib_Battle_2 : ClientTutorialFakeBattleController
{
    public override string ChestType => TutorialCheatGOPBase.LaterChestType;
    public override string WinFlag => PlayerData.SecondBattle;

    protected override int OpponentLife => 3300;
    protected override (int[] Opponent, int[] Own) DicePresets => ([1, 5, 3, 5], [3, 3, 6]);
    /// <summary>
    /// As this isn't null, the account's card levels are dropped and each card gets its rarity's
    /// lowest.
    /// </summary>
    protected override List<int> FixedCards => [1, 2, 4, 6, 10, 12, 15, 22];

    protected override void SetForceActionList()
    {
        AddOneForceAction(0, ETutorialPIAType.UseCard, cardID: 2, isFromDeck: true, targetPlayerID: botID);
        AddOneForceAction(1, ETutorialPIAType.UseSlotDeckCard, cardID: 1, slot: (4, 0));
        AddOneForceAction(2, ETutorialPIAType.UseActiveSkill, slot: (0, 0), targetPlayerID: selfID);
    }
}
