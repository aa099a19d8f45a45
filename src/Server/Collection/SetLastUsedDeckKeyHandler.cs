namespace ZarnGame.Server;

public sealed class SetLastUsedDeckKeyHandler : RequestHandler<SetLastUsedDeckKeyRequest, SetLastUsedDeckKeyResponse>
{
    protected override GameOPResultCode Handle(SetLastUsedDeckKeyRequest request, SetLastUsedDeckKeyResponse response, Account sender)
    {
        if (sender.Data.playerDeck?.ContainsKey(request.deckKey) != true) return GameOPResultCode.PlayerDontHaveDeckError;
        switch (request.deckType)
        {
            case LastDeckType.NormalBattle:
                sender.Player.LastUsedDeckID = request.deckKey;
                break;
            case LastDeckType.SingleModeBattle:
                sender.Player.LastUsedDeckIDForSingleMode = request.deckKey;
                break;
            case LastDeckType.GuildBossBattle:
                sender.Player.LastUsedDeckIDForGuildBoss = request.deckKey;
                break;
            default:
                return GameOPResultCode.ErrorDeckType;
        }
        return GameOPResultCode.Success;
    }
}
