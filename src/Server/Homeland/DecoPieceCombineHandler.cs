/*
 * Combines pieces into decorations through the GOP, on the sender's own data.
 */
namespace ZarnGame.Server;

public sealed class DecoPieceCombineHandler : RequestHandler<DecoPieceCombineRequest, DecoPieceCombineResponse>
{
    protected override GameOPResultCode Handle(DecoPieceCombineRequest request, DecoPieceCombineResponse response, Account sender)
    {
        var result = new DecoPieceCombineGOP(request.decoID, request.combineNum).execute(sender.Data);
        // A success may have raised the number of decorations owned, which the achievements have
        // to be told.
        if (result.IsGeneralSuccsess()) Get<Homelands>().CountDecorations(sender);
        return result;
    }
}
