/*
 * Sends the rehearsed requests one after another to a new server and runs batches until each is
 * answered. A batch may create one account at most, and the batch that answers may write no rows.
 */
namespace ZarnGame;

public sealed class FirstRequestTests
{
    [Fact]
    public void WhatFirstRequestsLackIsMadePieceByPieceBeforeTheyAreServed()
    {
        using var server = Rehearsal.NewServer(static options => options with { Tables = KnockoutCups.Tables });
        var client = Rehearsal.LogIn(server);
        using var entered = server.Server.Context.Enter();
        Assert.All(Rehearsal.Requests(replays: 2), request =>
        {
            var id = client.Send(request.Make(client));
            long rows = 0;
            while (client.AnswerTo(id) == null)
            {
                var (accountsBefore, rowsBefore) = (Accounts(), RowsWritten());
                server.Server.RunBatch();
                // Overwritten by each batch, so after the loop it holds the rows of the answering
                // batch alone.
                rows = RowsWritten() - rowsBefore;
                Assert.InRange(Accounts() - accountsBefore, 0, 1);
            }

            Assert.Equal(0, rows);
        });

        int Accounts() => server.Run(() => server.Server.Accounts.Count($""));

        long RowsWritten() => server.Server.Database.Read("SELECT total_changes()", static row => row.GetInt64(0))[0];
    }
}
