using System.Runtime.CompilerServices;

namespace ZarnGame;

public sealed class MessageQueueTests
{
    [Fact]
    public void AHandledMessageIsFreed()
    {
        MessageQueue<object> queue = new();
        var handled = Pass(queue);
        GC.Collect();
        Assert.False(handled.IsAlive);
        Assert.True(queue.IsEmpty);
    }

    /// <summary>In a method of its own, because a debug build keeps local variables alive until their method ends.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference Pass(MessageQueue<object> queue)
    {
        queue.Enqueue(new object());
        Assert.True(queue.TryPeek(out var next));
        Assert.True(queue.TryDequeue(out var taken));
        Assert.Same(next, taken);
        return new WeakReference(taken);
    }
}
