namespace ZarnGame.Client;

/// <summary>Asks for a run of the shopping event and a page of its board, and hands over both answers together. Only the newest load counts.</summary>
internal sealed class ShoppingRunLoader
{
    private int newestLoad;

    /// <param name="loaded">Gets <c>null</c> for the board if the server has refused it.</param>
    public void Load(int activityKey, int startIndex, Action<GetUnionActivityInfoResponse, ShoppingActivityLeaderboardData?> loaded)
    {
        var load = ++newestLoad;
        GetUnionActivityInfoResponse? info = null;
        GetUnionShopActLeaderboardResponse? board = null;
        new GetUnionActivityInfoRequestAndResponseHandler(activityKey, GetUnionActivityInfoType.GetInfo, answer => Finish(info = answer)).Send();
        new GetUnionShopActLeaderboardRequestAndResponseHandler(activityKey, startIndex, answer => Finish(board = answer)).Send();

        void Finish(ResponseBase _)
        {
            if (load == newestLoad && info is not null && board is not null) loaded(info, board.shoppingActivityLeaderboardData);
        }
    }
}
