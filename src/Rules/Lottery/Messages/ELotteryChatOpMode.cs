/*
 * Names the lottery chat actions; protobuf sends their numbers, not their names.
 */
namespace Morvia.Game.Relay.Operations;

public enum ELotteryChatOpMode
{
    Join = 0,
    Leave = 1,
    Chat = 2,
    Emoji = 3,
}
