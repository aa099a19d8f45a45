/*
 * Checks how the server prepares what a request lacks before it handles it. The nested Bakery
 * handles one type of request: Missing names the next thing to prepare or returns null, and Handle
 * counts what was served. The tests set the Bakery's switches, send an Order, run single batches
 * or a whole Step, and then look at the answers and at Baked and Served.
 */
using System.Collections;

namespace ZarnGame;

public sealed class PreparationTests : IDisposable
{
    private readonly TestServer server = new(static options => options with { ExtraServices = [typeof(Bakery)] });
    private readonly TestClient ann;
    private readonly TestClient ben;

    public PreparationTests() => (ann, ben) = (server.LogIn(), server.LogIn());

    private static RequestBase Order => new SendNotifyStateChangeRequest();

    private Bakery Breads => server.Get<Bakery>();

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OthersAreAnsweredWhileTwoWaitForTheSameThings(bool isSlow)
    {
        Breads.Wanted = 3;
        Breads.IsSlow = isSlow;
        var carl = server.LogIn();
        var (first, second, other) = (ann.Send(Order), ben.Send(Order), carl.Send(new SetPlayerFlagRequest("Other", "1")));
        server.Server.RunBatch();
        Assert.Equal((null, null, true), (ann.AnswerTo(first), ben.AnswerTo(second), carl.AnswerTo(other) != null));

        server.Step();
        ann.AnswerTo(first)!.Require();
        ben.AnswerTo(second)!.Require();
        // Both orders waited for bread 0, 1 and 2. Prepared for each player separately, that would
        // have made 6.
        Assert.Equal(3, Breads.Baked);
    }

    [Fact]
    public void HoweverManyWaitForDifferentThingsABatchRunsOnePiece()
    {
        Breads.Wanted = 3;
        Breads.IsOwn = true;
        var orders = (Ann: ann.Send(Order), Ben: ben.Send(Order));
        for (var baked = 0; baked < 6;)
        {
            var before = baked;
            server.Server.RunBatch();
            baked = Breads.Baked;
            // The ids differ by player here, so three breads for each of two players make 6
            // pieces, and a batch may still add no more than one.
            Assert.InRange(baked - before, 0, 1);
        }

        server.Step();
        ann.AnswerTo(orders.Ann)!.Require();
        ben.AnswerTo(orders.Ben)!.Require();
    }

    [Fact]
    public void AFailureRefusesThoseWhoWaitAndTheNextRequestTriesAgain()
    {
        server.FailsOnErrors = false;
        Breads.Wanted = 1;
        Breads.Burns = true;
        Assert.Equal(GameOPResultCode.UnknowError, ann.Refusal(Order));
        Assert.Contains("Burnt", Assert.Single(server.TakeErrors()));

        // The burnt bread left Baked at 0, so the next order asks for the same id, "bread 0". A
        // failure must therefore not count as an attempt that is over.
        Breads.Burns = false;
        ann.Do(Order);
    }

    [Fact]
    public void WhatCannotBePreparedIsTriedOnceAndDoneWithout()
    {
        Breads.Wanted = 1;
        // Missing now names the same id however often it is asked, so the order is served only
        // because one attempt is enough.
        Breads.IsEaten = true;
        ann.Do(Order);
        Assert.Equal(1, Breads.Baked);
    }

    [Fact]
    public void APlayerWhoLeavesMeanwhileIsForgotten()
    {
        Breads.Wanted = 5;
        ann.Send(Order);
        server.Server.RunBatch();
        ann.Link.Dispose();
        server.Step();
        Assert.Equal(0, Breads.Served);
    }

    private sealed class Bakery : RequestHandler<SendNotifyStateChangeRequest, SendNotifyStateChangeResponse>
    {
        public int Wanted { get; set; }

        public bool IsSlow { get; set; }

        /// <summary>Nobody eats of another's breads.</summary>
        public bool IsOwn { get; set; }

        public bool Burns { get; set; }

        public bool IsEaten { get; set; }

        public int Baked { get; private set; }

        public int Served { get; private set; }

        protected override Preparation? Missing(SendNotifyStateChangeRequest request, Account sender)
        {
            // This branch does not return null even when everything is baked, so it too relies on
            // an id being prepared once per request. Each step of the sequence bakes one bread.
            if (IsOwn) return Preparation.OnLoop($"breads of {sender.Key}", Enumerable.Range(0, Wanted).SelectMany(_ => Bake().Cast<object?>()));
            if (Baked >= Wanted && !IsEaten) return null;
            var id = IsEaten ? "bread" : $"bread {Baked}";
            // The work for the pool uses no state of the Bakery; Baked changes in the callback
            // that receives its result.
            return IsSlow ? Preparation.OnPool(id, static () => 1, breads => Baked += breads) : Preparation.OnLoop(id, Bake());
        }

        protected override GameOPResultCode Handle(SendNotifyStateChangeRequest request, SendNotifyStateChangeResponse response, Account sender)
        {
            Served++;
            return GameOPResultCode.Success;
        }

        private IEnumerable Bake()
        {
            // The throw comes before the assignment, so a burnt bread is not counted. Nothing here
            // runs until the sequence is stepped through.
            Baked += Burns ? throw new InvalidOperationException("Burnt") : 1;
            yield return null;
        }
    }
}
