/*
 * Creates the record for an ad about to be watched; the client later names its key to report the
 * ad or to claim its use.
 */
namespace ZarnGame.Server;

public sealed class GetAdSerialNumberHandler : RequestHandler<GetAdSerialNumberRequest, GetAdSerialNumberResponse>
{
    protected override GameOPResultCode Handle(GetAdSerialNumberRequest request, GetAdSerialNumberResponse response, Account sender)
    {
        if (AdTokenExcelManager.Instance.GetDataByID(request.adType ?? "") is not { } token) return GameOPResultCode.ADToken_AdNotEnable;
        // Stores the id from the token table, since Admit later compares it with the claimed
        // placement. The player's earlier record of that placement is removed.
        response.adRecord = Get<AdRecordTable>().Create(sender, token.tokenId);
        return GameOPResultCode.Success;
    }
}
