using System.Reflection;
using Xunit.Sdk;

[assembly: Tests.FreshProcess]

namespace Tests;

/// <summary>The tests run in a new order each time, so each one leaves everything class-level as the first one found it.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class FreshProcessAttribute : BeforeAfterTestAttribute
{
    /// <summary>A process in which nothing has happened yet.</summary>
    public static readonly ProcessState start;

    // Runs before the first test is set up.
    static FreshProcessAttribute() => start = ProcessState.Take();

    public override void After(MethodInfo methodUnderTest) => start.PutBack();
}
