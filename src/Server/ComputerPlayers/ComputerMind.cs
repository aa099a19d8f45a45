namespace ZarnGame.Server;

/// <summary>
/// Thinks for the computer's seats of one room. It follows the battle on a copy of its own, so it can run on the pool while the room goes on.
/// Only one call may run at a time.
/// </summary>
/// <param name="setting">Nobody may change it.</param>
internal sealed class ComputerMind(BattleSetting setting)
{
    /// <summary>A decision maker works in portions, one to a step of the clock. This bounds one that never answers.</summary>
    private const int MostSteps = 2000;

    private readonly Dictionary<int, ComputerSeat> seats = [];
    private FollowingBattle? battle;
    private PlayerInputActionBase? answer;

    /// <param name="inputs">All inputs of the battle so far.</param>
    /// <returns><c>null</c> if the computer has no opinion.</returns>
    public PlayerInputActionBase? Decide(int index, string personalityId, List<PlayerInputActionBase> inputs)
    {
        battle ??= new FollowingBattle(setting);
        foreach (var input in inputs.Skip(battle.pastPIAQueue.Count)) battle.EnqueuePlayerInputAction(input.WireCopy());
        if (!seats.TryGetValue(index, out var seat))
            seats[index] = seat = battle.Attach(new ComputerSeat(battle.battleSetting.playerInfoList[index], personalityId), index, input => answer ??= input);

        answer = null;
        var isAsked = battle.PassQuestionTo(seat);
        for (var step = 0; isAsked && answer == null && step < MostSteps; step++) battle.clock.Step(1);
        return answer?.WireCopy();
    }
}
