/*
 * Passes an emoji to the sender's room if it is among those that the player has in use.
 */
namespace ZarnGame.Server;

public sealed class PlayerPassEmojiHandler : RequestHandler<PlayerPassEmojiRequest, PlayerPassEmojiResponse>
{
    protected override GameOPResultCode Handle(PlayerPassEmojiRequest request, PlayerPassEmojiResponse response, Account sender)
    {
        response.emoji_index = request.emoji_index;
        if (!sender.Data.HasFlag(PlayerData.BattlePassEmoji)) sender.Data.SetFlag(PlayerData.BattlePassEmoji, "");
        // PassEmoji comes last because it acts, so it runs only if all checks hold. Without a
        // playerUsingEmoji the comparison with true fails, which refuses.
        return request.emoji_index is { Length: > 0 } emoji
            && sender.Data.playerUsingEmoji?.Values.Any(place => place.EmojiID == emoji) == true
            && Get<BattleRooms>().RoomOf(sender.Key) is { } room
            && room.PassEmoji(room.SeatOf(sender.Key), emoji)
                ? GameOPResultCode.Success
                : GameOPResultCode.Battle_EmojiCannotSend;
    }
}
