/*
 * Sends a tester's cheat for a single-battle run and, on success, brings the player's data in
 * line.
 */
namespace ZarnGame.Client;

public sealed class Test_SingleBattleCheatRequestAndResponseHandler(
    ESingleBattleCheatType cheatType, int intParam, long longParam, Action<Test_SingleBattleCheatResponse>? callback = null)
    : TemplateRequestAndResponseHandler<Test_SingleBattleCheatResponse>(callback)
{
    public override void Send() => Send(new Test_SingleBattleCheatRequest(cheatType, intParam, longParam, ""));

    protected override void OnSuccess(Test_SingleBattleCheatResponse response)
    {
        // With event data the run is updated as after a battle; without it, the score of the run
        // whose key is in intParam is cleared.
        if (response.newSingleEventData is { } update) ApplyBattleConclusionGOP.ApplySingleBattle(Player, update);
        else Player.ClearSingleBattleScore(intParam);
    }
}
