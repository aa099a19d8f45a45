/*
 * Calls the program's entry point by reflection, in this process, and compares the exit code.
 * Order counts: freeze before --data gives 0, but --data before freeze gives 1.
 */
namespace ZarnGame;

public class CommandLineTests
{
    [Theory]
    [InlineData(0, "freeze", "--data", "nowhere")]
    [InlineData(0, "--help", "freeze")]
    [InlineData(1, "--data", "nowhere", "freeze")]
    [InlineData(1, "--tcp", "freeze")]
    [InlineData(1, "tolvanefight://?func=replay", "freeze")]
    [InlineData(1, "--scene", "--language", "zh")]
    [InlineData(1, "--scene", "--shape", "4:3")]
    [InlineData(1, "--scene", "--tcp")]
    public void WhatWouldBeIgnoredIsRefused(int exitCode, params string[] arguments) =>
        Assert.Equal(exitCode, typeof(KillRun).Assembly.EntryPoint!.Invoke(null, [arguments]));
}
