/*
 * Replaces the sender's whole emoji loadout with the requested one, or leaves it as it was if any
 * slot is invalid.
 */
namespace ZarnGame.Server;

public sealed class ChangePlayerEmojiHandler : RequestHandler<ChangePlayerEmojiRequest, ChangePlayerEmojiResponse>
{
    protected override GameOPResultCode Handle(ChangePlayerEmojiRequest request, ChangePlayerEmojiResponse response, Account sender)
    {
        var wanted = request.emojiDic ?? [];
        // No emoji may fill two slots: {0: a, 1: a} has two entries but one distinct value. An
        // empty request passes and clears the loadout.
        var isValid = wanted.Values.Distinct().Count() == wanted.Count
            && wanted.All(slot => slot.Key >= 0 && slot.Key < GameDefinitions.Instance.MAX_EMOJI_COUNT && sender.Data.hasEmojiByID(slot.Value ?? ""));
        if (!isValid) return GameOPResultCode.MessageNotValidError;
        response.usingEmoji = sender.Data.playerUsingEmoji =
            wanted.ToDictionary(static slot => slot.Key, slot => new UsingEmojiDBEntity(sender.Key, slot.Key, slot.Value));
        return GameOPResultCode.Success;
    }
}
