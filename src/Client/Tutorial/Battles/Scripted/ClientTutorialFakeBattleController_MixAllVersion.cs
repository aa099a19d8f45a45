/*
 * Gives the wonder lesson a weak opponent with 2000 life and a player who starts with 60 mana. Its
 * two forced steps play card 10 and then card 1 on fixed slots.
 */
namespace ZarnGame.Client;

/// <summary>The scripted battle of tutorial type 6.</summary>
public class ClientTutorialFakeBattleController_MixAllVersion : WonderLessonController
{
    public override string ChestType => TutorialCheatGOPBase.LaterChestType;

    protected override int OpponentLife => 2000;
    protected override int StartingMana => 60;

    protected override void SetForceActionList()
    {
        AddOneForceAction(0, ETutorialPIAType.UseCard, cardID: 10, isFromDeck: true, slot: (0, 2));
        AddOneForceAction(1, ETutorialPIAType.UseCard, cardID: 1, slot: (0, 4));
    }
}
