/*
 * Draws a random row from the shared gift table and lets UnionGifts.Give put it into the chat in
 * the sender's name.
 */
namespace ZarnGame.Server;

/// <summary>Gives the sender's union a gift for nothing.</summary>
public sealed class GetNewSharedUnionGiftHandler : RequestHandler<GetNewSharedUnionGiftRequest, GetNewSharedUnionGiftResponse>
{
    protected override GameOPResultCode Handle(GetNewSharedUnionGiftRequest request, GetNewSharedUnionGiftResponse response, Account sender)
    {
        if (Get<Unions>().Of(sender) is not { } union) return GameOPResultCode.NotInUnionError;
        // The table must hold at least one row, since the draw is taken as non-null.
        Get<UnionGifts>().Give(union, sender.Player, RandomGenerator.GetRandomOneElementFromList(UnionSharedGiftExcelManager.Instance.GetList())!.ID);
        return GameOPResultCode.Success;
    }
}
