using System.Collections;

namespace ZarnGame.Game;

/// <summary>Sends requests with the longest lists that fit into a message, and measures how long each holds the server up, for which all others wait.</summary>
internal sealed class Noisy(Func<RequestBase, bool> ask)
{
    private const int LongestList = 4000;
    private const int Tries = 10;

    /// <summary>In milliseconds of processor time. The servers here also check every record that they only read.</summary>
    private const double Longest = 50;

    public void Send(RequestBase request)
    {
        var dear = Lengthen(request);
        var shortest = double.MaxValue;
        for (var sent = 0; sent < Tries && shortest > Longest; sent++)
        {
            var goesOn = true;
            shortest = Math.Min(shortest, ThreadClock.Time(() => goesOn = ask(dear)));
            if (!goesOn) return;
        }
        if (shortest > Longest) throw new TestFault($"With long lists it takes at least {shortest:0} ms");
    }

    /// <summary>Repeats the items of one of its lists, as often as the server's limit for messages allows.</summary>
    private static RequestBase Lengthen(RequestBase request)
    {
        for (var length = LongestList; length > 1; length /= 2)
        {
            var copy = OperationClient.DecodeRequest(request.Code, 0, OperationBase.Serialize(request))!;
            var lists = FuzzValues.ContentsOf(copy).Select(static part => part.Value).OfType<IList>()
                .Where(static list => list is { Count: > 0, IsFixedSize: false }).ToList();
            if (lists.Count == 0) return request;
            var list = FuzzValues.Pick(lists);
            for (var index = 0; list.Count < length; index++) list.Add(list[index]);
            if (OperationBase.Serialize(copy).Length <= new ConnectionLimits().MessageLength) return copy;
        }
        return request;
    }
}
