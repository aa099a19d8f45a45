namespace ZarnGame.Client;

public sealed class SetLastUsedDeckKeyRequestAndResponseHandler(LastDeckType deckType, int deckKey, Action<SetLastUsedDeckKeyResponse>? callback = null)
    : TemplateRequestAndResponseHandler<SetLastUsedDeckKeyResponse>(callback)
{
    public override void Send() => SendAndApply(new SetLastUsedDeckKeyRequest(deckType, deckKey), Remember);

    private void Remember(PlayerData player)
    {
        if (player.playerDBEntity is not { } account) return;
        if (deckType == LastDeckType.NormalBattle) account.LastUsedDeckID = deckKey;
        else if (deckType == LastDeckType.SingleModeBattle) account.LastUsedDeckIDForSingleMode = deckKey;
        else if (deckType == LastDeckType.GuildBossBattle) account.LastUsedDeckIDForGuildBoss = deckKey;
    }
}
