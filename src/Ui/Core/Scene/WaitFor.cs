using System.Collections;

namespace ZarnGame.Ui;

public static class WaitFor
{
    /// <summary>A timed routine that ends after that many frames.</summary>
    public static IEnumerator Frames(int n)
    {
        for (var i = 0; i < n; i++) yield return null;
    }
}
