namespace ZarnGame.Server;

/// <summary>The prepared accounts have seen the unlock animations of the features they have reached, and have a last battle deck to show.</summary>
internal sealed class LobbySample : ServerService, IAccountStageHook
{
    public void Advance(Account account, AccountStage stage)
    {
        foreach (var row in SystemConstraintExcelManager.Instance.GetList().Where(row => row.CheckIfPlayerQualified(account.Data)))
            account.Data.SetFlag("UnlockAnimPlay_" + row.id, "true");
        account.Data.playerLastBattleDeck = new(account.Data.playerDeck![account.Player.LastUsedDeckID]);
    }
}
