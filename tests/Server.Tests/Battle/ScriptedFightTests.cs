/*
 * Checks a battle mode in which the client also moves for the opponent. The nested mode goes to
 * the base class as an extra service and takes the search for BattleCampaign. Its Arrange turns
 * the seats round, so the test waits for seat 0's turn and then sends inputs for that seat.
 */
namespace ZarnGame;

public sealed class ScriptedFightTests() : RoomTest(typeof(ScriptedFightTests.ScriptedMode))
{
    [Fact]
    public void TheClientPlaysBothSeatsWithoutAClock()
    {
        var fighter = Fighter().Search(EGameMode.BattleCampaign);
        fighter.Answers = false;
        fighter.PlayUntil(() => fighter.Battle?.dataModel.currentPlayerIndex == 0);
        var inputs = fighter.Battle!.pastPIAQueue.Count;
        // More than an hour passes on seat 0's turn and the inputs must not grow, so neither a
        // time limit nor a computer player has acted.
        Server.Step();
        Server.Step(TimeSpan.FromHours(1));
        Server.Wait(2);
        Assert.Equal((1, inputs), (fighter.Seat, fighter.Battle.pastPIAQueue.Count));

        Assert.Equal(GameOPResultCode.BattlePIA_CannotControlCharacter, fighter.Try(new TestPIAction(0, [], false)));
        Assert.Equal(GameOPResultCode.BattlePIA_CannotControlCharacter, fighter.Try(new ConcedePIAction(0, EConcedeAction.WantToConcede)));
        Assert.Equal(GameOPResultCode.BattlePIA_CannotControlCharacter, fighter.Try(new LeaveRoomPIAction(0)));
        // Seat 9 does not exist in this battle of two, which is refused with a code of its own.
        Assert.Equal(GameOPResultCode.BattlePIA_ErrorPlayer, fighter.Try(new TestSkillCooldownPIAction(0, 0) { casterIndex = 9 }));
        Assert.Equal(GameOPResultCode.Success, fighter.Try(new TestSkillCooldownPIAction(0, 0)));
        Assert.Equal(GameOPResultCode.Success, fighter.Try(new RollDicePIAction(0)));
    }

    internal sealed class ScriptedMode() : BattleMode(EGameMode.BattleCampaign)
    {
        public override int Order => -1;

        public override bool SearchesPeople => false;

        public override bool ClientPlaysOpponents => true;

        public override Participant MakeOpponent(IReadOnlyList<Participant> seated) => MakePersonality(seated);

        public override void Arrange(BattleSetting setting, List<Participant> participants)
        {
            setting.overrideMapID = 1;
            // Seats follow this list, so the person moves from seat 0 to seat 1.
            participants.Reverse();
        }
    }
}
